import type { UserOrGroup } from 'app/graphql/hooks/search/utils';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';

interface Viewer {
  id: number;
  groupIds?: readonly number[] | null;
}

/** Whether the element is hidden from the member. Exceptions for the member or one of their groups take precedence. */
export function isHiddenFrom({ id, groupIds }: Viewer, { showExclude, showInclude }: ShowHideSetting = {}) {
  const isAmong = (targets: UserOrGroup[] = []) =>
    targets.some((target) =>
      target.type === 'user' ? target.id === id : groupIds?.some((groupId) => groupId === target.id),
    );
  return isAmong(showExclude) && !isAmong(showInclude);
}
