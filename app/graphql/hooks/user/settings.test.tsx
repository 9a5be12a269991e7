import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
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

const INES = { userId: 1 };

test('what members set for themselves shows in every reader', async ({ organisation }) => {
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
  expect(own.current.client).toMatchObject({
    termsAndConditionsAccepted: true,
    homefeedList: 'notificationList',
  });
  expect(own.current.tutorial).toBe(1);
  await own.current.resetClientTutorials();
  expect(own.current.tutorial).toBe(0);

  await own.current.setUserChatInactiveTimeMinutes(0);
  expect(own.current.notifications?.chatInactiveTimeMinutes).toBe(0);
  const likes = () => own.current.notifications?.detailSettings.find(({ name }) => name === 'likes');
  own.current.likes({ settingType: 'push', on: false });
  await expect.poll(likes).toMatchObject({ email: true, push: false });
  own.current.all({ settingType: 'email', on: false });
  await expect.poll(() => own.current.notifications).toMatchObject({ globalEmail: false, globalPush: true });
  expect(likes()).toMatchObject({ email: true, push: false });
});

test('of two switches moved at once, none flips back meanwhile', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const shown: string[] = [];
  const likes = await ines.use(() => {
    const settings = useUserNotificationsSettings(INES).data?.detailSettings;
    const setting = settings?.find(({ name }) => name === 'likes');
    shown.push(`push ${setting?.push}, email ${setting?.email}`);
    return { setting, ...useSetUserNotificationSetting({ ...INES, settingName: 'likes' }) };
  });
  await expect.poll(() => likes.current.setting).toMatchObject({ email: true, push: true });
  likes.current.setUserNotificationSetting({ settingType: 'push', on: false });
  likes.current.setUserNotificationSetting({ settingType: 'email', on: false });
  await expect.poll(() => likes.current.setting).toMatchObject({ email: false, push: false });
  await expect.poll(() => likes.current.loading).toBe(false);
  expect(shown).not.toContain('push true, email false');
});
