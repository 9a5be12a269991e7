import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { isHiddenFrom } from './isHiddenFrom';

/** Whether an element is hidden from the signed-in member, for components around it. */
export function useIsHidden(name: string) {
  const { data: user } = useUser();
  const { data: setting } = useShowHideSetting({ name });
  return Boolean(user && isHiddenFrom(user, setting));
}
