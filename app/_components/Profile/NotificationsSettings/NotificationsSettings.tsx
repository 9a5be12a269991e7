/*
 * Builds the notification settings of a member: the initial list switch, the global switches, a
 * table with a row for each event type, and the chat delay. One query supplies the values for all
 * but the first, which loads its own. The children save through their own mutations, so a change
 * shows here once the query's data is updated.
 */
import { Error as ErrorBox } from 'app/_components/elements';
import { Label } from 'app/_components/FormElements';
import { HomefeedListSwitchSetting } from 'app/_components/Profile/HomefeedListSwitchSetting';
import { SettingsColumn } from 'app/_components/Profile/SettingsColumn';
import { TopLabel } from 'app/_components/Profile/TopLabel';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUserNotificationsSettings } from 'app/graphql/hooks/user/query/useUserNotificationsSettings';
import { ChatInactivitySetting } from './ChatInactivitySetting';
import { DetailNotificationSetting } from './DetailNotificationSetting';
import { GlobalNotificationsSetting } from './GlobalNotificationsSetting';
import { StyledCell, StyledTable } from './styledComponents';

export function NotificationsSettings({ user: { id: userId } }: { user: MemberProfile }) {
  const { data, error } = useUserNotificationsSettings({ userId });
  // Data takes precedence over an error, so settings that are already loaded stay on screen if a
  // later request fails. With neither, the falsy error is returned and React renders nothing.
  if (!data) return error && <ErrorBox error={error} />;
  // The global flags go to the global switches and to every row, so a channel that is off shows
  // its whole column as off.
  const { globalEmail, globalPush, detailSettings, chatInactiveTimeMinutes } = data;
  // The header order of push, then email is repeated by the cells in DetailNotificationSetting, so
  // both have to change together. Setting names serve as row keys and have to be unique.
  return (
    <>
      <TopLabel label={<Translate id="notification_settings" />} />
      <SettingsColumn>
        <HomefeedListSwitchSetting type="notificationList" userId={userId} />
        <Label>
          <Translate id="select_how_you_want_to_get_notified" />
        </Label>
        <GlobalNotificationsSetting globalEmail={globalEmail} globalPush={globalPush} userId={userId} />
        <StyledTable>
          <thead>
            <tr>
              <StyledCell as="th">
                <Translate id="actions" />
              </StyledCell>
              <StyledCell as="th">
                <Translate id="push" />
              </StyledCell>
              <StyledCell as="th">
                <Translate id="email" />
              </StyledCell>
            </tr>
          </thead>
          <tbody>
            {detailSettings.map((setting) => (
              <DetailNotificationSetting
                key={setting.name}
                setting={setting}
                userId={userId}
                globalEmail={globalEmail}
                globalPush={globalPush}
              />
            ))}
          </tbody>
        </StyledTable>
        <ChatInactivitySetting userId={userId} chatInactiveTimeMinutes={chatInactiveTimeMinutes} />
      </SettingsColumn>
    </>
  );
}
