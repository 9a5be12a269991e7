/*
 * Checks the hooks for a member's settings with a signed-in member of a test organisation. The
 * first test runs them in one component and follows each change from the mutation to the query
 * that shows it. The other two let mutations of one setting overlap: one records what the renders
 * show, the other holds back the first request and then asks the server for the stored value.
 */
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import {
  useAcceptTermsAndConditions,
  useResetClientTutorials,
  useSetUserChatInactiveTimeMinutes,
  useSetUserClientHomefeedSettings,
  useSetUserClientTutorialSettings,
  useSetUserNotificationSetting,
  useUserClientSettings,
  useUserClientTutorialSettings,
  useUserNotificationsSettings,
} from '.';
import { GET_USER_NOTIFICATIONS_SETTING } from './query/useUserNotificationsSettings';

const INES = { userId: 1 };

test("a member's settings update every component that shows them", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const own = await ines.use(() => ({
    client: useUserClientSettings().data,
    tutorial: useUserClientTutorialSettings({ ...INES, type: 'main' }).data?.value,
    notifications: useUserNotificationsSettings(INES).data,
    ...useAcceptTermsAndConditions(),
    ...useResetClientTutorials(INES),
    ...useSetUserChatInactiveTimeMinutes(INES),
    ...useSetUserClientHomefeedSettings(INES),
    ...useSetUserClientTutorialSettings(INES),
    likes: useSetUserNotificationSetting({ ...INES, settingName: 'likes' }).setUserNotificationSetting,
    all: useSetUserNotificationSetting({ ...INES, settingName: 'global' }).setUserNotificationSetting,
  }));
  await expect.poll(() => own.current.client).toMatchObject({ termsAndConditionsAccepted: false });
  await expect.poll(() => own.current.tutorial).toBe(0);

  await own.current.acceptTermsAndConditions();
  await own.current.setUserClientHomefeedSettings('notificationList');
  await own.current.setUserTutorialSettingsTrue('main');
  // Checked without polling: once the awaited mutations have resolved, the hooks must already show
  // the new values.
  expect(own.current.client).toMatchObject({
    termsAndConditionsAccepted: true,
    homefeedList: 'notificationList',
  });
  expect(own.current.tutorial).toBe(1);
  await own.current.resetClientTutorials();
  expect(own.current.tutorial).toBe(0);

  // 0 is a real value here, so the check would notice if it were treated as missing.
  await own.current.setUserChatInactiveTimeMinutes(0);
  expect(own.current.notifications?.chatInactiveTimeMinutes).toBe(0);
  const likes = () => own.current.notifications?.detailSettings.find(({ name }) => name === 'likes');
  own.current.likes({ settingType: 'push', on: false });
  await expect.poll(likes).toMatchObject({ email: true, push: false });
  // The name `global` changes `globalEmail`, not the entries in `detailSettings`: `likes` keeps
  // `email: true` below.
  own.current.all({ settingType: 'email', on: false });
  await expect.poll(() => own.current.notifications).toMatchObject({ globalEmail: false, globalPush: true });
  expect(likes()).toMatchObject({ email: true, push: false });
});

test("two switches changed at once don't flip back in between", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const shown: string[] = [];
  const likes = await ines.use(() => {
    const settings = useUserNotificationsSettings(INES).data?.detailSettings;
    const setting = settings?.find(({ name }) => name === 'likes');
    // Runs on each render, so a state that is shown only briefly is recorded too, while polling
    // could miss it.
    shown.push(`push ${setting?.push}, email ${setting?.email}`);
    return { setting, ...useSetUserNotificationSetting({ ...INES, settingName: 'likes' }) };
  });
  await expect.poll(() => likes.current.setting).toMatchObject({ email: true, push: true });
  // Not awaited, so that the second change starts while the first is still under way.
  likes.current.setUserNotificationSetting({ settingType: 'push', on: false });
  likes.current.setUserNotificationSetting({ settingType: 'email', on: false });
  await expect.poll(() => likes.current.setting).toMatchObject({ email: false, push: false });
  await expect.poll(() => likes.current.loading).toBe(false);
  // Push goes off first, so the display may go from true/true through false/true to false/false.
  // Push on with email off would mean that the first change was undone while the second stood.
  expect(shown).not.toContain('push true, email false');
});

test('a switch that is changed back at once keeps that value, however slow the first mutation is', async ({
  organisation,
}) => {
  const ines = await organisation.signIn('ines');
  const likes = await ines.use(() => ({
    setting: useUserNotificationsSettings(INES).data?.detailSettings.find(({ name }) => name === 'likes'),
    ...useSetUserNotificationSetting({ ...INES, settingName: 'likes' }),
  }));
  await expect.poll(() => likes.current.setting?.email).toBe(true);
  const send = window.fetch;
  let changes = 0;
  const line = vi.spyOn(window, 'fetch').mockImplementation(async (...request) => {
    if (String(request[0]).includes('SetUserNotificationSetting')) changes += 1;
    // The count stays at 1 until the second mutation is sent, so the first one waits 300 ms. If
    // the second were sent without waiting for it, it would overtake the first, and the server
    // would end with `false`.
    if (changes === 1) await new Promise((over) => setTimeout(over, 300));
    return send(...request);
  });
  for (const on of [false, true]) likes.current.setUserNotificationSetting({ settingType: 'email', on });
  // `loading` is also false before a mutation starts, so it says something only after both
  // requests have gone out.
  await expect.poll(() => changes).toBe(2);
  await expect.poll(() => likes.current.loading).toBe(false);
  line.mockRestore();
  // Bypasses the cache, which could show the right value even if the server had stored the other
  // one.
  const { data } = await ines.client.query({
    query: GET_USER_NOTIFICATIONS_SETTING,
    variables: INES,
    fetchPolicy: 'network-only',
  });
  expect(data?.getUserNotificationSettings.detailSettings).toContainEqual(
    expect.objectContaining({ name: 'likes', email: true }),
  );
});
