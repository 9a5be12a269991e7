/*
 * Reads and changes a member's client and notification settings, which live in two tables.
 * `member_settings` has one row per member, created on first use, and its updates go through
 * `change`. `muted_notifications` holds a row for each combination of kind and channel that is
 * turned off, so no row means on. Each mutation answers with the complete settings as read back
 * after the write.
 */
import type {
  UserChatInactiveTimeMinutesInput,
  UserClientHomefeedSettingsInput,
  UserClientTutorialSettingsInput,
  UserNotificationSettingInput,
} from '../../../__generated__/operations';
import type { Context } from '../../context';
import type { Database } from '../../database';
import { requireOwnOrManaged } from './rights';
import type { MemberSettings } from './tables';

/** The kinds of notifications, in the order of the settings page. */
const KINDS = [
  'subscribed_search',
  'subscribed_members',
  'subscribed_posts',
  'subscribed_rooms_folders',
  'added_to_room',
  'chat',
  'mentions',
  'likes',
  'task_assigned',
] as const;

/** Members who have never changed a setting have no row yet. */
function settingsOf(database: Database, memberId: number) {
  // Even a read may write: it creates the row with the columns' defaults, and an existing row
  // stays as it is. This is why the cast below can rule out undefined.
  database.run('INSERT OR IGNORE INTO member_settings (member_id) VALUES (?)', memberId);
  return database.one<MemberSettings>(
    'SELECT * FROM member_settings WHERE member_id = ?',
    memberId,
  ) as MemberSettings;
}

/**
 * `column` is inserted into the SQL text, so it must be a name fixed in the code, never one from a
 * request; only the value is bound.
 */
function change(context: Context, memberId: number, column: keyof MemberSettings, value: string | number) {
  requireOwnOrManaged(context, memberId);
  // Without this, the update would match no row for a member who has no settings yet, and the
  // change would be lost silently.
  settingsOf(context.database, memberId);
  context.database.run(`UPDATE member_settings SET ${column} = ? WHERE member_id = ?`, value, memberId);
  return settingsOf(context.database, memberId);
}

function clientSettings(settings: MemberSettings) {
  return {
    id: settings.member_id,
    tutorials: {},
    rooms: {},
    homefeedList: settings.homefeed_list,
    termsAndConditionsAccepted: settings.terms_accepted === 1,
    redesignTutorials: [{ type: 'main', value: settings.has_seen_tutorial }],
  };
}

function notificationSettings(database: Database, memberId: number) {
  // Each muted pair becomes a key such as "likes/push", which turns off `push` for 'likes' alone.
  // The global switches are reported separately: muting 'global/push' leaves the `push` values in
  // `detailSettings` unchanged.
  const muted = database
    .all<{ name: string; channel: string }>(
      'SELECT name, channel FROM muted_notifications WHERE member_id = ?',
      memberId,
    )
    .map(({ name, channel }) => `${name}/${channel}`);
  return {
    id: memberId,
    globalEmail: !muted.includes('global/email'),
    globalPush: !muted.includes('global/push'),
    detailSettings: KINDS.map((name) => ({
      name,
      email: !muted.includes(`${name}/email`),
      push: !muted.includes(`${name}/push`),
    })),
    chatInactiveTimeMinutes: settingsOf(database, memberId).chat_inactive_minutes,
  };
}

export const settingsQueries = {
  getUserClientSettings: ({ userId }: { userId?: number | null }, context: Context) => {
    // Without a `userId`, the viewer's own settings are meant.
    const member = requireOwnOrManaged(context, userId ?? context.viewer.id);
    return clientSettings(settingsOf(context.database, member.id));
  },
  getUserNotificationSettings: ({ userId }: { userId: number }, context: Context) =>
    notificationSettings(context.database, requireOwnOrManaged(context, userId).id),
};

export const settingsMutations = {
  // Takes no `userId`: members can accept the terms only for themselves, even if they are
  // administrators.
  acceptTermsAndConditions: (_: unknown, context: Context) =>
    clientSettings(change(context, context.viewer.id, 'terms_accepted', 1)),

  resetClientTutorials: ({ userId }: { userId: number }, context: Context) =>
    clientSettings(change(context, userId, 'has_seen_tutorial', 0)),

  setUserClientTutorialSettings: ({ input }: { input: UserClientTutorialSettingsInput }, context: Context) =>
    clientSettings(change(context, input.userId, 'has_seen_tutorial', 1)),

  setUserClientHomefeedSettings: ({ input }: { input: UserClientHomefeedSettingsInput }, context: Context) =>
    clientSettings(change(context, input.userId, 'homefeed_list', input.homefeedList)),

  setUserChatInactiveTimeMinutes: (
    { input: { userId, minutes } }: { input: UserChatInactiveTimeMinutesInput },
    context: Context,
  ) => {
    // `change` also checks the viewer's right, so it must run before the settings are returned.
    change(context, userId, 'chat_inactive_minutes', minutes);
    return notificationSettings(context.database, userId);
  },

  setUserNotificationSetting: (
    { input: { userId, settingName, settingType, on } }: { input: UserNotificationSettingInput },
    context: Context,
  ) => {
    // This mutation bypasses `change` and has to check the right itself.
    requireOwnOrManaged(context, userId);
    // Both statements take the same three values in the same order. Repeating a call has no
    // further effect: there is nothing left to delete, or the duplicate row is ignored.
    context.database.run(
      on
        ? 'DELETE FROM muted_notifications WHERE member_id = ? AND name = ? AND channel = ?'
        : 'INSERT OR IGNORE INTO muted_notifications VALUES (?, ?, ?)',
      userId,
      settingName,
      settingType,
    );
    return notificationSettings(context.database, userId);
  },
};
