/*
 * Turns post and comment rows into the objects that clients query, as seen by the signed-in
 * viewer. Columns at hand are copied or converted at once, while values from other tables are
 * functions that close over the row and the context and query when called. `postRecord` builds the
 * whole record first and then lets `mayRead` decide whether its content is swapped for an empty
 * one; `commentRecord` works out itself what a deleted comment still shows. Neither refuses a row,
 * so a caller must have settled beforehand that the viewer may have it.
 */
import type { Context } from '../../context';
import { memberById, memberRecord } from '../members/records';
import type { Member } from '../members/tables';
import { folderRecord, roomRecord } from '../rooms/records';
import { visibleRoom } from '../rooms/rights';
import type { Folder, Room } from '../rooms/tables';
import { filesOf } from './attachFiles';
import { attachmentRecord, thumbnailUrl } from './attachments';
import { meetsRequirements } from './requiredFiles';
import { mayRead, prohibitsComments } from './rights';
import { kindProps } from './status';
import type { Attachment, Comment, Post, PostMark } from './tables';
import { formValues, prerequisites } from './values';

/** Authors who have been removed from a room still read its name in their drafts, but not who is in it. */
const NO_DETAILS = {
  admins: [],
  members: [],
  membersIds: [],
  totalMembers: 0,
  folders: [],
  typeSpecificProps: {},
};

/** A post as the signed-in member sees it. Fields that need a query are resolved only when requested. */
export function postRecord(post: Post, context: Context) {
  const { database, viewer } = context;
  // The outer call only fixes the kind; the query runs when the returned function is called. That
  // is why `read` below needs a second pair of parentheses.
  const marked = (kind: PostMark) => () =>
    database.one(
      'SELECT 1 FROM post_marks WHERE post_id = ? AND kind = ? AND member_id = ?',
      post.id,
      kind,
      viewer.id,
    ) !== undefined;
  // An aggregate without GROUP BY yields a row even if nothing matches, so a post without comments
  // has a `total` of 0 and a `latest` of null.
  const comments = () =>
    database.one<{ total: number; latest: number | null }>(
      'SELECT count(*) AS total, max(created) AS latest FROM comments WHERE post_id = ? AND NOT draft AND NOT deleted',
      post.id,
    );
  const record = {
    id: post.id,
    content: {
      id: post.id,
      title: post.title,
      form: () => formValues(post, context),
      coverUrl: () => {
        // The second condition keeps a `cover_id` that belongs to another post from showing that
        // post's file. A null `cover_id` matches no row, which leaves the cover undefined.
        const cover = database.one<Attachment>(
          'SELECT * FROM attachments WHERE id = ? AND post_id = ?',
          post.cover_id,
          post.id,
        );
        return cover && thumbnailUrl(cover, context);
      },
      attachments: () =>
        filesOf(context, { postId: post.id }).map((attachment) => attachmentRecord(attachment, context)),
      tags: JSON.parse(post.tags),
      mentions: JSON.parse(post.mentions),
    },
    room: () => {
      const room = database.one<Room>('SELECT * FROM rooms WHERE id = ?', post.room_id);
      if (!room) return undefined;
      const record = roomRecord(room, context);
      // The order of the spreads matters: `NO_DETAILS` comes last so that its empty lists replace
      // the real ones.
      return post.draft && !visibleRoom(context, room.id) ? { ...record, ...NO_DETAILS } : record;
    },
    folder: () => {
      const folder = database.one<Folder>('SELECT * FROM folders WHERE id = ?', post.folder_id);
      return folder && folderRecord(folder, context);
    },
    form: { id: post.form_id, type: post.type },
    type: post.type,
    typeSpecificProps: () => kindProps(post, context),
    user: () => memberById(context, post.member_id),
    draft: post.draft === 1,
    createdTimestamp: post.created,
    editedTimestamp: post.edited,
    prohibitComments: () => prohibitsComments(context, post),
    totalLikes: () =>
      database.one<{ total: number }>(
        "SELECT count(*) AS total FROM post_marks WHERE post_id = ? AND kind = 'like'",
        post.id,
      )?.total,
    likedByMe: marked('like'),
    shareable: post.room_id !== null,
    shareUrl: `${context.appOrigin}/posts/${post.id}`,
    subscribed: marked('follow'),
    bookmarked: marked('bookmark'),
    featured: post.featured === 1,
    archived: post.archived === 1,
    deleted: post.deleted === 1,
    // Authors need no mark for their own posts, in line with `UNREAD`, which leaves out the
    // member's own posts.
    read: () => post.member_id === viewer.id || marked('read')(),
    totalComments: () => comments()?.total,
    lastCommentTimestamp: () => comments()?.latest ?? post.created,
    requirementsMet: () => meetsRequirements(post, context),
    prerequisitesCompleted: () => prerequisites(post, context).every(({ completed }) => completed),
    isPrivate: post.room_id === null,
    privatePostRecipients: () => recipients(post, context),
  };
  // Only a deleted post that the viewer couldn't edit fails this test. Nothing in `content` has
  // been resolved yet, so its form, cover and files are never looked up in that case.
  if (mayRead(context, post)) return record;
  const nothing = {
    id: post.id,
    title: '',
    form: {},
    coverUrl: null,
    attachments: [],
    tags: [],
    mentions: [],
  };
  // Everything outside these two fields stays, including the room, the author and `deleted`, so
  // clients can still place the post and show it as deleted.
  return { ...record, content: nothing, typeSpecificProps: {} };
}

/** The recipients: members first, then plain email addresses. */
function recipients(post: Post, { database }: Context) {
  const members = database.all<Member>(
    "SELECT members.* FROM post_marks JOIN members ON id = member_id WHERE post_id = ? AND kind = 'recipient'",
    post.id,
  );
  const addresses = JSON.parse(post.outside_recipients) as string[];
  // Post 12 gives its addresses the ids -1200, -1201 and so on. The ids depend on the position in
  // the stored list, and each post has a range of 100 before the next post's range begins at
  // -1300.
  return [
    ...members.map(memberRecord),
    // The client identifies people by id, so email addresses get negative ids that no member has.
    ...addresses.map((email, index) => ({ id: -(post.id * 100 + index), displayName: email, email })),
  ];
}

export function commentRecord(comment: Comment, context: Context) {
  const { database, viewer } = context;
  const likes = () =>
    database.all<{ member_id: number }>(
      'SELECT member_id FROM comment_likes WHERE comment_id = ?',
      comment.id,
    );
  // Authors keep seeing the text and files of a comment they deleted; for everybody else both are
  // emptied, while the record itself remains so that replies keep their parent.
  const isTakenBack = comment.deleted === 1 && comment.member_id !== viewer.id;
  return {
    id: comment.id,
    postId: comment.post_id,
    parentId: comment.parent_id,
    content: {
      id: comment.id,
      body: isTakenBack ? '' : comment.body,
      attachments: () =>
        (isTakenBack ? [] : filesOf(context, { commentId: comment.id })).map((attachment) =>
          attachmentRecord(attachment, context),
        ),
    },
    createdTimestamp: comment.created,
    editedTimestamp: comment.edited,
    totalLikes: () => likes().length,
    likedByMe: () => likes().some((like) => like.member_id === viewer.id),
    user: () => memberById(context, comment.member_id),
    draft: comment.draft === 1,
    deleted: comment.deleted === 1,
  };
}
