/*
 * Shows the account role of a member in a select and saves a new choice at once, with a toast
 * while the mutation runs. The select shows `user.adminLevel`, not a local copy, so it follows the
 * profile that is passed in.
 */
import type { AdminLevel } from '__generated__/globalTypes';
import { Select } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useSetUserAdminLevel } from 'app/graphql/hooks/user/mutations/useSetUserAdminLevel';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

/**
 * Typed as a `Record`, so a new `AdminLevel` does not compile until it has a label here.
 */
export const valueToLabelRoleMap: Record<AdminLevel, string> = {
  none: 'Member',
  super: 'Super Admin',
  team: 'Team Admin',
  app: 'App Admin',
};

/**
 * `super` has a label but cannot be chosen here.
 */
const OFFERED: readonly AdminLevel[] = ['none', 'team', 'app'];
const options = OFFERED.map((value) => ({ value, label: valueToLabelRoleMap[value] }));

/** The member's rights in the whole app. */
export function AccountRole({ user }: { user: MemberProfile }) {
  const { data: viewer } = useUser();
  const { setUserAminLevel, loading } = useSetUserAdminLevel({ userId: user.id });
  const toastFailure = useFailureToast();
  // The options have no entry for `super`, so the select could not show that role. The hooks above
  // must run first, as their order has to stay the same between renders.
  if (user.adminLevel === 'super') return null;
  return (
    <>
      {loading && <SavingToast message="Updating account role..." />}
      <Select
        padded
        label="Account role"
        options={options}
        value={user.adminLevel ?? 'none'}
        disabled={viewer?.adminLevel !== 'app' && viewer?.adminLevel !== 'super'}
        onChange={({ target }) =>
          void toastFailure(setUserAminLevel({ adminLevel: target.value as AdminLevel })).catch(
            () => undefined,
          )
        }
      />
    </>
  );
}
