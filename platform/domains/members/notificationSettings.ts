import type { NotificationChannel, NotificationSettingName } from '../../../__generated__/globalTypes';
import type { Database } from '../../database';

/**
 * The channels through which a member is notified of one kind of event. If the member has turned off both channels of
 * this kind, there is no notification at all.
 */
export function channelsOf(database: Database, memberId: number, name?: NotificationSettingName) {
  const muted = database.all<{ name: NotificationSettingName; channel: NotificationChannel }>(
    "SELECT name, channel FROM muted_notifications WHERE member_id = ? AND name IN ('global', ?)",
    memberId,
    name ?? 'global',
  );
  const isOn = (channel: NotificationChannel) => !muted.some((setting) => setting.channel === channel);
  return {
    email: isOn('email'),
    push: isOn('push'),
    isWanted: muted.filter((setting) => setting.name !== 'global').length < 2,
  };
}
