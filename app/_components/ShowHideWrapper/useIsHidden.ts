import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { isHiddenFrom } from './isHiddenFrom';

/** Whether administrators have hidden an element from the member, for what stands around it. */
export function useIsHidden(name: string) {
  const { data: user } = useUser();
  const { data: setting } = useShowHideSetting({ name });
  return Boolean(user && isHiddenFrom(user, setting));
}
