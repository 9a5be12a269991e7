/*
 * Mails tables of a post's viewers or responses to the address in the input, and reminds members
 * of a post again. The reports join the members concerned with their views or answers and pass
 * finished rows to `mailReport`. The reminders first narrow the members down to a list of ids, by
 * unread state or by response, and leave the sending to `remind`.
 */
import type { SendPostReportInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { mailReport } from '../../mails';
import { remind } from '../notifications/recipients';
import { isAppAdmin } from '../rooms/rights';
import { audienceOf, audienceQueries, viewsOf } from './audience';
import { plainText } from './content';
import { matchesResponseFilter, responseField, responsesTo } from './responseField';
import { administers, requirePost } from './rights';
import type { Post } from './tables';

function mailViews({ input }: { input: SendPostReportInput }, context: Context) {
  const post = requirePost(context, input.postId);
  // The rows follow the audience, not the views, so members who haven't viewed the post appear
  // with an empty cell. View times are in seconds but `Date` takes milliseconds: 1700000000
  // becomes 2023-11-14T22:13:20.000Z.
  const views = new Map(viewsOf(post, context).map((member) => [member.id, member.viewed]));
  const rows = audienceOf(post, context).map((member) => {
    const viewed = views.get(member.id);
    return [member.display_name, viewed ? new Date(viewed * 1000).toISOString() : ''];
  });
  return mailReport(context, input.email, `Who viewed “${plainText(post.title)}”`, [
    ['Name', 'Viewed'],
    ...rows,
  ]);
}

function requirePostToRemindOf(context: Context, postId: number) {
  const post = requirePost(context, postId);
  return administers(context, post) ? post : refuse('Only administrators can notify members again.');
}

function remindOfResponse(context: Context, post: Post, filter: string) {
  // `no_response` looks at what members answered themselves, whereas a value also matches the
  // form's default. If the default is `0`, the filter `0` includes members who never answered.
  const missing = responsesTo(post, context).filter(matchesResponseFilter(filter));
  remind(
    context,
    post,
    missing.map(({ member }) => member.id),
  );
  return true;
}

/**
 * Shares its function with the mutation below, so running this query sends a mail too.
 */
export const reportQueries = { getMultiAppWhoViewed: mailViews };

export const reportMutations = {
  sendPostViewsReport: mailViews,

  sendViewerInputReport: ({ input }: { input: SendPostReportInput }, context: Context) => {
    const post = requirePost(context, input.postId);
    if (!administers(context, post)) refuse('Only room owners can get this report.');
    const { values, list_label: labels = [] } = responseField(post, context).options;
    // Labels are matched to values by position: with values `0, 1` and labels `Open, Done`, a
    // response of `1` reads "Done". "No Response" is used only if there is neither an answer nor a
    // default; it isn't among the values, so the index is -1 and the text itself is shown.
    const rows = responsesTo(post, context).map(({ member, value = 'No Response', checkedIn }) => [
      member.display_name,
      labels[values.indexOf(value)] ?? value,
      checkedIn ? 'Checked in' : '',
    ]);
    return mailReport(context, input.email, `Responses to “${plainText(post.title)}”`, [
      ['Name', 'Response', 'Check-in'],
      ...rows,
    ]);
  },

  renotifyPostUsers: (
    { postId, commentId }: { postId: number; commentId?: number | null },
    context: Context,
  ) => {
    // Stricter than `requirePostToRemindOf`, which also admits the administrators of the post's
    // room.
    if (!isAppAdmin(context.viewer)) refuse('Only administrators can notify members again.');
    const { unreads } = commentId
      ? audienceQueries.getCommentUnreads({ commentId }, context)
      : audienceQueries.getPostUnreads({ postId }, context);
    remind(
      context,
      requirePost(context, postId),
      unreads.map(({ id }) => id),
    );
    return true;
  },

  renotifyPostUsersWhoHaventResponded: ({ postId }: { postId: number }, context: Context) =>
    remindOfResponse(context, requirePostToRemindOf(context, postId), 'no_response'),

  renotifyViewerInputUsers: (
    { postId, viewerInputValue }: { postId: number; viewerInputValue: string },
    context: Context,
  ) => remindOfResponse(context, requirePostToRemindOf(context, postId), viewerInputValue),
};
