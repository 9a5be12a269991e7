/*
 * Creates, changes and publishes private posts, which are posts without a room. Each mutation runs
 * in one transaction and stores the recipients and content through `save`. Members are stored as
 * 'recipient' marks, other addresses as a JSON list on the post itself. Rows are read again after
 * saving, because the post object in hand still has the old values.
 */
import type { CreatePrivatePostInput, UpdatePrivatePostInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { privateMessageForm } from '../forms/records';
import { findMember } from '../members/sessions';
import { membersNamedIn } from '../notifications/recipients';
import { type ContentInput, saveContent } from './content';
import { publish } from './publishing';
import { postRecord } from './records';
import { requirePost, requirePostToEdit } from './rights';
import type { Post } from './tables';

export const privatePostMutations = {
  createPrivatePostDraft: ({ input }: { input: CreatePrivatePostInput }, context: Context) =>
    context.database.transaction(() => {
      // The new row gets its form and type from here and no room, which is what requirePrivatePost
      // later checks for.
      const form = privateMessageForm(context.database);
      const postId = context.database.run(
        `INSERT INTO posts (form_id, type, member_id, draft, created, active) VALUES (?, ?, ?, 1, ?, ?)`,
        form.id,
        form.type,
        context.viewer.id,
        now(),
        now(),
      );
      save(context, requirePost(context, postId), input);
      return postRecord(requirePost(context, postId), context);
    }),

  updatePrivatePostDraft: ({ input }: { input: UpdatePrivatePostInput }, context: Context) =>
    context.database.transaction(() => {
      const post = requirePrivatePost(context, input.postId);
      // Edits of a published post go through publishPrivatePost, which has no such check.
      if (!post.draft) refuse('This post has already been published.');
      save(context, post, input);
      context.database.run('UPDATE posts SET active = ? WHERE id = ?', now(), post.id);
      return postRecord(requirePost(context, post.id), context);
    }),

  publishPrivatePost: ({ input }: { input: UpdatePrivatePostInput }, context: Context) =>
    context.database.transaction(() => {
      const post = requirePrivatePost(context, input.postId);
      // Must be read before `save`, which replaces the recipients: publish compares with the
      // earlier ones when the post was already published.
      const named = membersNamedIn(context, post);
      save(context, post, input);
      const { total } = context.database.one<{ total: number }>(
        "SELECT count(*) AS total FROM post_marks WHERE post_id = ? AND kind = 'recipient'",
        post.id,
      ) ?? { total: 0 };
      const { outside_recipients } = requirePost(context, post.id);
      // Checked after saving, so it also covers recipients stored with an earlier draft. '[]' is
      // the exact text that setRecipients writes for an empty list.
      if (total === 0 && outside_recipients === '[]') refuse('Add at least one recipient.');
      return publish(context, post.id, named);
    }),
};

function requirePrivatePost(context: Context, postId: number) {
  const post = requirePostToEdit(context, postId);
  return post.room_id === null ? post : refuse('This post belongs to a room.');
}

type Changes = Pick<CreatePrivatePostInput, 'content' | 'recipientEmails' | 'recipientUserIds'>;

/**
 * Without either recipient list, the stored recipients stay. If just one is given, the other
 * counts as empty: sending only emails also removes the members who were chosen by id.
 */
function save(context: Context, post: Post, { content, recipientUserIds, recipientEmails }: Changes) {
  if (recipientUserIds || recipientEmails) {
    setRecipients(context, post, recipientUserIds ?? [], recipientEmails ?? []);
  }
  saveContent(context, post, content as ContentInput);
}

/** An email address that belongs to a member is replaced by the member. */
function setRecipients({ database }: Context, post: Post, userIds: number[], emails: string[]) {
  const known = emails.map((email) => ({ email, member: findMember(database, email) }));
  // The set merges a member given twice, so id 7 together with the email address of member 7 gives
  // one mark.
  const memberIds = new Set([...userIds, ...known.flatMap(({ member }) => member?.id ?? [])]);
  const outside = known.filter(({ member }) => !member).map(({ email }) => email);
  // The old marks go first, so the new lists replace the recipients instead of adding to them.
  database.run("DELETE FROM post_marks WHERE post_id = ? AND kind = 'recipient'", post.id);
  for (const memberId of memberIds) {
    database.run("INSERT INTO post_marks VALUES (?, ?, 'recipient', ?)", post.id, memberId, now());
  }
  database.run('UPDATE posts SET outside_recipients = ? WHERE id = ?', JSON.stringify(outside), post.id);
}
