/*
 * Runs the account hooks in the browser against a test organisation: email addresses,
 * administration of other members, and acting as somebody else. Refusals are tested next to
 * successes, since the server decides who may do what and the hooks must undo or report what it
 * rejects. Where another member's view matters, a colleague sends operations directly, apart from
 * the signed-in member's hooks. The steps within a test build on each other, so their order
 * matters.
 */
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { page } from 'vitest/browser';
import {
  useAddNewEmail,
  useAddUserToGroup,
  useDeleteEmail,
  useDisableUser,
  useIsLoggedInAs,
  useLogUserOutOfAllDevices,
  useMakeEmailPrimary,
  useMemberProfile,
  useReactivateUser,
  useRemoveUserFromGroup,
  useSendEmailVerifyEmail,
  useSendPasswordResetEmail,
  useSendUserInvites,
  useSendWelcomeEmail,
  useSetUserAdminLevel,
  useSetUserAsExternal,
  useSetUserAsInternal,
  useSwitchBackUser,
  useSwitchUser,
  useToggleShowEmailInProfile,
} from '.';
import { SET_USER_ADMIN_LEVEL } from './mutations/useSetUserAdminLevel';
import { GET_MEMBER_PROFILE } from './query/useMemberProfile';
import { GET_USER, useUser } from './query/useUser';

/**
 * The ids of members in the test organisation.
 */
const [INES, TOMAS, SUPPORT] = [1, 2, 4];
const EVERYBODY = 1;
const NIGHT_SHIFT = 4;

/** Records every list of groups that was rendered, however briefly. */
function useShownProfile(shown: (number[] | undefined)[]) {
  const { data } = useMemberProfile(TOMAS);
  // Pushes during render, so that a state which lasts for a single render is recorded too. Polling
  // could miss it.
  shown.push(data?.groups?.map(({ id }) => id));
  return data;
}

/**
 * Returns the text of all mails that the development server has sent, in which the tests look for
 * links.
 */
async function mailsOf({ organisationUrl }: { organisationUrl: string }) {
  return (await fetch(`${organisationUrl}/development/mails`)).text();
}

test('members manage their email addresses, one of which always receives notifications', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const [work, home] = ['ines@harbourpine.example', 'ines@sailing.example'];
  const own = await ines.use(() => {
    const profile = useMemberProfile(INES).data;
    // Hooks must run in every render, including those before the profile has loaded, so a blank
    // address stands in for the first one.
    const [email = { id: 0, address: '', valid: false, primary: false, showInProfile: false }] =
      profile?.emails ?? [];
    return {
      profile,
      ...useAddNewEmail({ userId: INES }),
      ...useDeleteEmail({ userId: INES }),
      ...useMakeEmailPrimary({ userId: INES }),
      ...useSendEmailVerifyEmail({ userId: INES }),
      ...useToggleShowEmailInProfile({ userId: INES, email: { __typename: 'UserEmail', ...email } }),
    };
  });
  await expect.poll(() => own.current.profile?.email).toBe(work);

  await own.current.addNewEmail(home);
  // The new address is already in the list when the call resolves, but isn't confirmed yet.
  expect(own.current.profile?.emails?.[1]).toMatchObject({ address: home, valid: false });
  await expect(own.current.makeEmailPrimary(home)).rejects.toThrow('has to be confirmed');
  // The refused change must leave the first address as the primary one.
  expect(own.current.profile?.emails?.[0]?.primary).toBe(true);
  await expect.element(page.getByRole('alert')).toHaveTextContent('has to be confirmed');

  await own.current.sendEmailVerifyEmail(home);
  // Opens the confirmation link from the mail, as the member would. Only then can the address
  // become primary.
  await fetch(/http[^"]+confirm_email[^"]+/.exec(await mailsOf(organisation))?.[0] ?? '');
  await own.current.makeEmailPrimary(home);
  // The mark moves from the first address to the second, and never rests on both.
  expect(own.current.profile?.emails?.map(({ primary }) => primary)).toEqual([false, true]);

  const tomas = await organisation.colleague('tomas');
  // What a colleague sees, asked from the server each time. It can differ from the member's own
  // view.
  const seen = async () => (await tomas.run(GET_MEMBER_PROFILE, { userId: INES })).getMemberProfile.email;
  expect(await seen()).toBe(work);
  // Acts on the first address in the list, which is still the one from work.
  await own.current.toggleShowEmailInProfile();
  expect(await seen()).toBe('');

  // The primary address can't be deleted, so one for notifications always remains. The work
  // address can go, as it lost that role above.
  await expect(own.current.deleteEmail(home)).rejects.toThrow('Choose another address');
  await own.current.deleteEmail(work);
  expect(own.current.profile?.email).toBe(home);
});

test('an administrator can manage accounts, except those with more rights', async ({ organisation }) => {
  const tomas = await organisation.colleague('tomas');
  const greta = await organisation.signIn('greta');
  const member = { userId: TOMAS };
  // Collects the group lists of every render for the check of the undone removal further down.
  const shown: (number[] | undefined)[] = [];
  const admin = await greta.use(() => ({
    profile: useShownProfile(shown),
    ...useAddUserToGroup(member),
    ...useRemoveUserFromGroup({ ...member, groupId: NIGHT_SHIFT }),
    leaveEverybody: useRemoveUserFromGroup({ ...member, groupId: EVERYBODY }).removeUserFromGroup,
    ...useSetUserAdminLevel(member),
    ...useSetUserAsExternal(member),
    ...useSetUserAsInternal(member),
    ...useSendPasswordResetEmail(member),
    ...useSendWelcomeEmail(member),
    ...useLogUserOutOfAllDevices(member),
    ...useDisableUser(member),
    ...useReactivateUser(member),
    ...useSendUserInvites(),
    disableSupport: useDisableUser({ userId: SUPPORT }).disableUser,
  }));
  const groups = () => admin.current.profile?.groups?.map(({ id }) => id);
  await expect.poll(groups).toContain(EVERYBODY);

  await admin.current.addUserToGroup(NIGHT_SHIFT);
  expect(groups()).toContain(NIGHT_SHIFT);
  await admin.current.removeUserFromGroup();
  expect(groups()).not.toContain(NIGHT_SHIFT);
  const before = groups();
  // Members can't leave the group of everybody, so the server rejects this.
  await expect(admin.current.leaveEverybody()).rejects.toThrow('belongs to this group automatically');
  // The removal was shown at once, before the server answered. The recorded renders prove it,
  // since the list is back by now.
  expect(shown).toContainEqual(before?.filter((id) => id !== EVERYBODY));
  // After the rejection the groups are exactly as before, including their order.
  expect(groups()).toEqual(before);

  await admin.current.setUserAminLevel({ adminLevel: 'team' });
  expect(admin.current.profile?.adminLevel).toBe('team');
  // An administrator can't grant a level above their own, nor disable a member who has one, as the
  // next check shows.
  await expect(admin.current.setUserAminLevel({ adminLevel: 'super' })).rejects.toThrow('more rights');
  await expect(admin.current.disableSupport()).rejects.toThrow('more rights than you');
  // Sends the mutation without a hook, as the member who was just made a team administrator. That
  // level isn't enough to raise oneself to 'app'.
  await expect(
    tomas.run(SET_USER_ADMIN_LEVEL, { input: { userId: TOMAS, adminLevel: 'app' } }),
  ).rejects.toThrow('Only an administrator of the app');

  await admin.current.setUserAsExternal();
  expect(admin.current.profile?.external).toBe(true);
  await admin.current.setUserAsInternal();
  // Ends as it began, so the steps below work with an internal member again.
  expect(admin.current.profile?.external).toBe(false);

  expect((await admin.current.sendPasswordResetEmail()).data?.sendPasswordResetEmail).toBe(true);
  expect((await admin.current.sendWelcomeEmail()).data?.sendWelcomeEmail).toBe(true);
  const inviteUsers = [{ email: 'nora@newcomer.example', firstName: 'Nora', accountRole: 'none' as const }];
  const invitation = { inviteUsers, roomIds: [1], groupIds: [NIGHT_SHIFT] };
  expect((await admin.current.sendUserInvites(invitation)).data?.sendUserInvites).toBe(true);
  // The first invitation has created the account, so the same address can't be invited twice.
  await expect(admin.current.sendUserInvites(invitation)).rejects.toThrow('already belongs to a member');
  const mails = await mailsOf(organisation);
  // Counts occurrences in the text of all mails so far, not the mails themselves. Another mail
  // with such a link earlier in this test would change the number.
  expect(mails.match(/pw_token/g)).toHaveLength(6);

  await admin.current.logUserOutOfAllDevices();
  // The colleague's session from the start of the test is no longer accepted.
  await expect(tomas.run(GET_USER, {})).rejects.toThrow('Please sign in');
  await admin.current.disableUser();
  expect(admin.current.profile?.disabled).toBe(true);
  // A disabled member can't start a new session either.
  await expect(organisation.colleague('tomas')).rejects.toThrow("can't sign in");
  await admin.current.reactivateUser();
  // Has no assertion, because a sign-in that was still refused would reject and fail the test.
  await organisation.colleague('tomas');
});

test('an administrator can act as another member and switch back', async ({ organisation }) => {
  const restart = vi.fn();
  // The desktop shell reloads the app on a message, which leaves this page alone.
  window.desktopShell = { send: restart };
  const greta = await organisation.signIn('greta');
  // One component holds both switches and the way back, each with its own error state.
  const account = await greta.use(() => ({
    name: useUser().data?.displayName,
    isLoggedInAs: useIsLoggedInAs(),
    into: useSwitchUser({ userId: TOMAS }),
    intoSupport: useSwitchUser({ userId: SUPPORT }),
    back: useSwitchBackUser(),
  }));
  await expect.poll(() => account.current.name).toBe('Greta Halloran');
  // Resolves although the server refuses. The refusal is only found in the hook's `error`, so the
  // next line polls for it.
  await account.current.intoSupport.switchUser();
  await expect.poll(() => account.current.intoSupport.error).toMatchObject({ status: 403 });
  // A refused switch must not restart the app.
  expect(restart).not.toHaveBeenCalled();

  await account.current.into.switchUser();
  expect(restart).toHaveBeenCalledOnce();
  // Takes the place of the reload that the stubbed shell doesn't perform: the session has changed,
  // but this page still holds the former member's data.
  await greta.client.refetchQueries({ include: [GET_USER] });
  await expect.poll(() => account.current.name).toBe('Tomas Lindqvist');
  expect(account.current.isLoggedInAs).toBe(true);

  await account.current.back.switchBackUser();
  // Switching back changes the session in the same way, so the member is fetched again here too.
  await greta.client.refetchQueries({ include: [GET_USER] });
  await expect.poll(() => account.current.name).toBe('Greta Halloran');
  expect(account.current.isLoggedInAs).toBe(false);
  // Other tests on this page would otherwise find a desktop shell.
  window.desktopShell = undefined;
});
