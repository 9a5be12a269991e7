import type { UserOrGroup } from 'app/graphql/hooks/search/utils';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';

interface Viewer {
  id: number;
  groupIds?: readonly number[] | null;
}

/** Whoever is excluded doesn't see the element, unless they, or one of their groups, are named as an exception. */
export function isHiddenFrom({ id, groupIds }: Viewer, { showExclude, showInclude }: ShowHideSetting = {}) {
  const isAmong = (targets: UserOrGroup[] = []) =>
    targets.some((target) =>
      target.type === 'user' ? target.id === id : groupIds?.some((groupId) => groupId === target.id),
    );
  return isAmong(showExclude) && !isAmong(showInclude);
}
