import type { CreatePostInput, UpdatePostInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { fieldsOf } from '../forms/records';
import { announceNotifications, membersNotifiedOf } from '../notifications/notify';
import { membersNamedIn } from '../notifications/recipients';
import { isAppAdmin, membershipOf, requireRoom } from '../rooms/rights';
import { type Folder, optionsOf } from '../rooms/tables';
import { type ContentInput, saveContent } from './content';
import { announce, announceList, needsApproval, publish } from './publishing';
import { postRecord } from './records';
import { mayFill, requirePost, requirePostToEdit } from './rights';
import type { Post } from './tables';

export const roomPostMutations = {
  createPostDraft: ({ input }: { input: CreatePostInput }, context: Context) =>
    context.database.transaction(() => {
      const folder = requireFolder(context, input.folderId);
      const postId = context.database.run(
        `INSERT INTO posts (room_id, folder_id, form_id, type, member_id, draft, created, active)
         VALUES (?, ?, ?, ?, ?, 1, ?, ?)`,
        folder.room_id,
        folder.id,
        folder.form_id,
        folder.form_type,
        context.viewer.id,
        now(),
        now(),
      );
      saveContent(context, requirePost(context, postId), input.content as ContentInput);
      return postRecord(requirePost(context, postId), context);
    }),

  updatePostDraft: ({ input }: { input: UpdatePostInput }, context: Context) =>
    context.database.transaction(() => {
      const post = requirePostToEdit(context, input.postId);
      // Rejects a draft save that arrives after the post was published: it must not change what readers see.
      if (!post.draft) refuse('This post has already been published.');
      save(context, post, input);
      context.database.run('UPDATE posts SET active = ? WHERE id = ?', now(), post.id);
      return postRecord(requirePost(context, post.id), context);
    }),

  publishPost: ({ input }: { input: UpdatePostInput }, context: Context) =>
    context.database.transaction(() => {
      const post = requirePost(context, input.postId);
      // Edits of a private post use this mutation too. Only publishing it for the first time takes recipients,
      // through a mutation of its own.
      if (post.room_id === null && (post.draft || input.folderId)) refuse('This is a private post.');
      if (isInlineEdit(context, post, input)) {
        save(context, post, input);
        return announce(context, post.id);
      }
      if (input.roomId && input.roomId !== post.room_id && !input.folderId) refuse('Choose a folder first.');
      // The author's rights in this folder may have changed since the draft was created.
      if (post.draft) requireFolder(context, input.folderId ?? post.folder_id ?? 0);
      const named = membersNamedIn(context, post);
      save(context, requirePostToEdit(context, post.id), input);
      return publish(context, post.id, named, input);
    }),
};

/** While the author has chosen a new room but no folder, the post keeps its old folder. */
function save(context: Context, post: Post, { folderId, content }: UpdatePostInput) {
  if (folderId && folderId !== post.folder_id) {
    const folder = requireFolder(context, folderId);
    context.database.run(
      'UPDATE posts SET room_id = ?, folder_id = ?, form_id = ?, type = ? WHERE id = ?',
      folder.room_id,
      folder.id,
      folder.form_id,
      folder.form_type,
      post.id,
    );
    if (!post.draft) {
      const moved = requirePost(context, post.id);
      const isElsewhere = moved.room_id !== post.room_id || moved.form_id !== post.form_id;
      if (isElsewhere && needsApproval(context, moved)) {
        // Nobody else could see the post until it is approved, not even the member who moves it.
        if (post.member_id !== context.viewer.id) refuse('Only the author can move this post to that room.');
        context.database.run('UPDATE posts SET pending = 1 WHERE id = ?', post.id);
      }
      // Updates the lists of the previous room and its members' notifications; publishing only updates the new one's.
      announceList(context, post.room_id);
      announceNotifications(context, membersNotifiedOf(context, post.id));
    }
  }
  saveContent(context, requirePost(context, post.id), content as ContentInput);
}

/** Returns the folder if the member may post in it. */
function requireFolder(context: Context, folderId: number) {
  const folder = context.database.one<Folder>(
    'SELECT * FROM folders WHERE id = ? AND room_id NOT IN (SELECT id FROM rooms WHERE deleted)',
    folderId,
  );
  if (!folder) return refuse('This folder no longer exists.');
  const room = requireRoom(context, folder.room_id);
  const membership = membershipOf(context, folder.room_id, context.viewer.id);
  if (isAppAdmin(context.viewer) || membership?.is_admin) return folder;
  if (!membership) refuse('Join this room to post in it.');
  return optionsOf(room).only_admin_can_create_posts
    ? refuse('Only room owners can post in this room.')
    : folder;
}

/** Every reader may change some fields directly on the post, such as a ticket's status. */
function isInlineEdit(context: Context, post: Post, { content, folderId, notifyPolicy }: UpdatePostInput) {
  const { form = {}, ...rest } = (content ?? {}) as ContentInput;
  const answers = Object.entries(form);
  const isMore = folderId || notifyPolicy || Object.keys(rest).length > 0;
  if (post.draft || post.deleted || isMore || answers.length === 0) return false;
  const fields = fieldsOf(context.database, post.form_id).filter(
    (field) => 'allowInlineEditingBlocks' in JSON.parse(field.options) && mayFill(context, post, field),
  );
  return answers.every(([name, answer]) =>
    fields.some((field) => field.name === name && field.choices?.split(',').includes(String(answer))),
  );
}
