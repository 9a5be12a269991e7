/*
 * Renders the table row for one type of event, with a switch for push and one for email. Each
 * switch combines the row's own setting with the global flag of its channel, and saves through a
 * mutation bound to the setting's name.
 */
import type { NotificationChannel, NotificationSettingName } from '__generated__/globalTypes';
import { SwitchControl } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSetUserNotificationSetting } from 'app/graphql/hooks/user/mutations/useSetUserNotificationSetting';
import { StyledCell } from './styledComponents';

/**
 * Partial, so a setting name without an entry still compiles. Its row then shows the raw name.
 */
const nameMap: Partial<Record<NotificationSettingName, string>> = {
  subscribed_search: 'Subscribed searches',
  subscribed_members: 'Subscribed members',
  subscribed_posts: 'Subscribed posts',
  subscribed_rooms_folders: 'Subscribed rooms and folders',
  added_to_room: 'Added to a room',
  chat: 'Subscribed chat rooms',
  mentions: 'Mentions',
  likes: 'Likes',
  task_assigned: 'Tasks assigned',
};

interface DetailNotificationSettingProps {
  setting: { name: NotificationSettingName; email: boolean; push: boolean };
  userId: number;
  globalEmail: boolean;
  globalPush: boolean;
}

/** The settings for one type of event. They appear as off while the whole channel is off. */
export function DetailNotificationSetting({
  setting: { name, email, push },
  userId,
  globalEmail,
  globalPush,
}: DetailNotificationSettingProps) {
  const { setUserNotificationSetting } = useSetUserNotificationSetting({ userId, settingName: name });
  const label = nameMap[name] ?? name;
  // Translated here and not inside render, so that the hooks are called at the top level of the
  // component.
  const channelNames = { push: useTranslate({ id: 'push' }), email: useTranslate({ id: 'email' }) };
  const render = (settingType: NotificationChannel, checked: boolean) => (
    <StyledCell as="td">
      <SwitchControl
        aria-label={`${label}: ${channelNames[settingType]}`}
        checked={checked}
        onChange={({ target }) => setUserNotificationSetting({ settingType, on: target.checked })}
      />
    </StyledCell>
  );
  // Push comes before email to match the header cells in NotificationsSettings. With push true and
  // globalPush false the switch shows as off, but the stored push value isn't touched, so it shows
  // again when the channel is turned back on.
  return (
    <tr>
      <StyledCell as="td">{label}</StyledCell>
      {render('push', globalPush && push)}
      {render('email', globalEmail && email)}
    </tr>
  );
}
