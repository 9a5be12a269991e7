import { AdminLevel } from '__generated__/globalTypes';
import { PluginType, usePlugins } from 'app/graphql/hooks/plugins';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

/**
 * If a plug-in defines who may edit posts, it overrides the usual rights: `adminOnlyACL` tells whether the member is
 * on its list. Undefined without such a plug-in.
 */
export function useAdminOnlyEditPermission(): { adminOnlyACL?: boolean } {
  const { data: user } = useUser();
  const { isPluginActive, data } = usePlugins({ type: PluginType.AdminOnlyEditPermissions });
  if (!isPluginActive || !user) return {};
  const usernames: unknown = data[0]?.typeSpecificProps;
  const isListed = Array.isArray(usernames) && usernames.includes(user.username);
  return { adminOnlyACL: user.adminLevel === AdminLevel.super || isListed };
}
