/*
 * Reads and changes member profiles: names, form fields, avatar and background picture. Changes to
 * a member first pass `requireOwnOrManaged`, then write to the database. A new name or avatar is
 * afterwards announced to the member's rooms through `announceProfile`, while a new background is
 * not. Pictures arrive over two upload routes, which store them and answer with their URL.
 */
import type { Hono } from 'hono';
import type {
  UpdateUserBackgroundImageInput,
  UpdateUserProfileInput,
} from '../../../__generated__/operations';
import { type Context, type Platform, refuse } from '../../context';
import { limitUpload } from '../../limitUpload';
import { forMembers } from '../../rest';
import { roomChanged } from '../rooms/events';
import type { Room } from '../rooms/tables';
import { userEntity } from '../search/records';
import { addUploadedPicture } from './pictures';
import { saveProfileValues } from './profileValues';
import { memberById, memberRecord } from './records';
import { isAtLeast, requireOwnOrManaged } from './rights';
import type { Member } from './tables';

const MAX_PICTURE_SIZE = 20 * 1024 * 1024;

export const profileQueries = {
  getMemberProfile: ({ userId }: { userId: number }, context: Context) => memberById(context, userId),

  /** Members who are somebody's manager: the accounts that administrators switch to most. */
  getManagers: (_: unknown, { database, viewer }: Context) => {
    // Other viewers get an empty list, not an error. For administrators, the query collects every
    // `user_id` in the `manager` field of the stored profiles, and the filter then drops managers
    // whose level is above the viewer's, as `mayActAs` would refuse them.
    if (!isAtLeast('app', viewer)) return [];
    return database
      .all<Member>(
        `SELECT * FROM members WHERE NOT disabled AND id != ? AND id IN (
           SELECT json_extract(entry.value, '$.user_id')
           FROM members, json_each(members.fields, '$.manager.value') AS entry)
         ORDER BY display_name COLLATE NOCASE`,
        viewer.id,
      )
      .filter((manager) => isAtLeast(manager.admin_level, viewer))
      .map(memberRecord);
  },

  // Keeps the order and the duplicates of the request: "7,3,7" gives three entries. Ids without a
  // row are left out, but disabled members are included.
  getUsersInfoByIds: ({ userIds }: { userIds: string }, { database }: Context) =>
    userIds
      .split(',')
      .map((id) => database.one<Member>('SELECT * FROM members WHERE id = ?', Number.parseInt(id, 10)))
      .filter((member) => member !== undefined)
      .map(userEntity),
};

export const profileMutations = {
  updateUserProfile: ({ input }: { input: UpdateUserProfileInput }, context: Context) => {
    const member = requireOwnOrManaged(context, input.userId);
    // A missing or null name keeps the stored one, whereas an empty text replaces it. Clearing the
    // first name of "Ana Ito" gives the display name "Ito"; clearing both is refused before
    // anything is written.
    const firstName = (input.firstName ?? member.first_name).trim();
    const lastName = (input.lastName ?? member.last_name).trim();
    const displayName = `${firstName} ${lastName}`.trim();
    if (!displayName) refuse('Enter a name.');
    // `saveProfileValues` can still refuse, for instance an unknown name in a mention field, after
    // the names were updated. The transaction keeps the two writes together.
    context.database.transaction(() => {
      context.database.run(
        'UPDATE members SET first_name = ?, last_name = ?, display_name = ? WHERE id = ?',
        firstName,
        lastName,
        displayName,
        member.id,
      );
      // `member` still holds the old names here. That does no harm, because only its `id` and
      // `fields` are used.
      saveProfileValues(context, member, (input.customFormFields ?? {}) as Record<string, unknown>);
    });
    // Must follow the transaction, so that clients that refetch on the event find the new name.
    announceProfile(context, member.id);
    return memberById(context, member.id);
  },

  updateUserBackgroundImage: (
    { input: { userId, relativeUrl } }: { input: UpdateUserBackgroundImageInput },
    context: Context,
  ) => {
    requireOwnOrManaged(context, userId);
    // A missing URL fails this test too. The `/atoms.json` route returns paths of this form.
    if (!relativeUrl?.startsWith('/pictures/')) return refuse('This image couldn’t be used.');
    context.database.run('UPDATE members SET background_url = ? WHERE id = ?', relativeUrl, userId);
    return memberById(context, userId);
  },
};

/** Every room of the member refetches its member list, and direct messages get the new name. */
function announceProfile({ database, events }: Platform, memberId: number) {
  const rooms = database.all<Room>(
    'SELECT rooms.* FROM rooms JOIN room_members ON room_id = id WHERE member_id = ?',
    memberId,
  );
  for (const { id, type } of rooms) {
    const isNamedAfterMember = type === 'directMessage';
    // Only direct messages list their members in the event, including the renamed one: a chat
    // between 4 and 9 sends [4, 9], any other room [].
    const others = isNamedAfterMember
      ? database.all<{ member_id: number }>('SELECT member_id FROM room_members WHERE room_id = ?', id)
      : [];
    events.publish(roomChanged, { roomId: id, memberIds: others.map(({ member_id }) => member_id) });
  }
}

export function profileRoutes(app: Hono, platform: Platform) {
  const limit = limitUpload(MAX_PICTURE_SIZE);
  app.post(
    '/members/:file{\\d+\\.json}',
    limit,
    forMembers(platform, async (request, context) => {
      // `parseInt` stops at the dot, so "17.json" gives 17. The right is checked before the body
      // is parsed.
      const { id } = requireOwnOrManaged(context, Number.parseInt(request.req.param('file') ?? '', 10));
      const { user_avatar_src: file } = await request.req.parseBody();
      const url = await addUploadedPicture(context.database, file);
      context.database.run('UPDATE members SET avatar_src = ? WHERE id = ?', url, id);
      announceProfile(context, id);
      return { avatar_src: url };
    }),
  );

  // Stores a picture without linking it to a member; the caller gets only its URL.
  app.post(
    '/atoms.json',
    limit,
    forMembers(platform, async (request, { database }) => {
      const { atom } = await request.req.parseBody();
      return { thumbnail_url: await addUploadedPicture(database, atom) };
    }),
  );
}
