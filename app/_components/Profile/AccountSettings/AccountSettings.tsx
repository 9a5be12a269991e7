/*
 * Lays out the account page of the member in `user` and decides which controls the viewer gets.
 * Two people matter here: `user` is the member shown, while `viewer` is the signed-in member whose
 * rights choose the branch. An administrator gets the account actions and the groups; anybody else
 * gets the tutorial reset in their place. Password reset and email addresses depend on the shown
 * member's `localAuth` instead. Several actions return null when they do not apply, so their
 * conditions live in their own components.
 */
import { InformationLabel, Label } from 'app/_components/FormElements';
import { SettingsColumn } from 'app/_components/Profile/SettingsColumn';
import { TopLabel } from 'app/_components/Profile/TopLabel';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { isNative, NativeAppVersionManagement } from 'app/native';
import {
  AccountRole,
  DisableMember,
  LanguageSettings,
  LogMemberOut,
  ReactivateUser,
  ResetTutorials,
  SendPasswordRest,
  SendWelcomeEmail,
  SetMemberExternal,
  SwitchUser,
} from './adminActions';
import { EmailsSettings } from './EmailsSettings';
import { GroupMembership } from './GroupMembership';

/** A member's account: email addresses, groups, rights, and actions for administrators. */
export function AccountSettings({ user }: { user: MemberProfile }) {
  const { data: viewer } = useUser();
  // Before `useUser` has data, `viewer` is undefined and counts as no administrator, so the
  // administrator controls appear late rather than by mistake.
  const isAdministrator = viewer !== undefined && viewer.adminLevel !== 'none';
  return (
    <>
      <TopLabel label={<Translate id="account_settings" />} />
      <SettingsColumn>
        {isAdministrator ? (
          <>
            <Label>
              <Translate id="actions" />
            </Label>
            <ReactivateUser user={user} />
            <SwitchUser userId={user.id} />
            <SetMemberExternal user={user} />
            <DisableMember user={user} />
            <ResetTutorials user={user} />
            <LogMemberOut user={user} />
            <SendWelcomeEmail user={user} />
            {user.localAuth ? (
              <SendPasswordRest user={user} />
            ) : (
              <InformationLabel padded text={<Translate id="profile_not_local_msg" />} />
            )}
          </>
        ) : (
          <ResetTutorials user={user} />
        )}
        {isNative() && <NativeAppVersionManagement />}
        {viewer?.adminLevel === 'super' && <LanguageSettings />}
        <AccountRole user={user} />
        {isAdministrator && <GroupMembership user={user} />}
        {user.localAuth && <EmailsSettings user={user} />}
      </SettingsColumn>
    </>
  );
}
