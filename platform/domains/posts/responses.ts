/*
 * Stores members' responses to a post and lets administrators list, correct and check them in. A
 * member's own change passes `requireChange`, which applies deadlines and prerequisites; an
 * administrator's change only needs `requireAddressee`. Both then go through `saveResponse`, which
 * tests the value and the free seats, while a check-in writes its row directly. Every write is
 * followed by `announce`, so it has to be stored by then.
 */
import type {
  AdminCheckInUserInput,
  AdminSetViewerInputInput,
  SetViewerInputInput,
  ViewerInputStateInput,
} from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { fold } from '../../words';
import { memberRecord } from '../members/records';
import { announce } from './publishing';
import { postRecord } from './records';
import {
  ATTENDING,
  countAttending,
  eligibleMembers,
  matchesResponseFilter,
  responseField,
  responsesTo,
} from './responseField';
import { administers, requirePost } from './rights';
import { isOver } from './status';
import type { Post } from './tables';
import { prerequisites, responseOf, valuesOf } from './values';

const NO_RESPONSE = 'No Response';

const DAY = 24 * 3600;

function requirePostToManage(context: Context, postId: number) {
  const post = requirePost(context, postId);
  return administers(context, post) ? post : refuse('Only room owners can see and change responses.');
}

export const responseQueries = {
  getPostViewerInputStats: ({ input }: { input: ViewerInputStateInput }, context: Context) => {
    const { postId, searchQuery } = input;
    const responseFilter = input.responseFilter ?? 'all';
    const memberResponses = responsesTo(requirePostToManage(context, postId), context);
    // The search narrows only `users`; the counts are taken before it. An empty search matches
    // everybody, because every string includes the empty one.
    const requested = memberResponses.filter(matchesResponseFilter(responseFilter));
    const wanted = fold(searchQuery ?? '').trim();
    return {
      // The id is the same for every filter, as on other servers: clients tell the results apart by their input.
      id: String(postId),
      users: requested
        .filter(({ member }) =>
          [member.display_name, member.alias].some((name) => fold(name).includes(wanted)),
        )
        .map(({ member, given = NO_RESPONSE, checkedIn }) => ({
          response: given,
          checkedIn,
          user: memberRecord(member),
        })),
      counts: {
        all: memberResponses.length,
        noResponse: memberResponses.filter(matchesResponseFilter('no_response')).length,
        requestedStatus: requested.length,
      },
    };
  },
};

export const responseMutations = {
  setViewerInput: ({ input }: { input: SetViewerInputInput }, context: Context) => {
    const post = requirePost(context, input.postId);
    // The form's values are strings, so a number such as 0 must become `0` before it is compared
    // or stored.
    const value = String(input.value);
    if (responseField(post, context).id !== input.formFieldId || post.draft || post.deleted)
      refuse('This post doesn’t ask for a response.');
    // Sending the same response again must not reset anything, such as a check-in.
    if (responseOf(post, context) !== value) {
      // Has to run before saving, because it compares the member's previous response to notice a
      // cancellation.
      requireChange(post, context);
      saveResponse(post, context.viewer.id, value, context);
      announce(context, post.id);
    }
    return postRecord(post, context);
  },

  adminSetViewerInput: ({ input }: { input: AdminSetViewerInputInput }, context: Context) => {
    const post = requirePostToManage(context, input.postId);
    requireAddressee(post, input.userId, context);
    // Removing the row also removes the check-in, and the member counts as not having responded
    // again.
    if (input.value === NO_RESPONSE) {
      context.database.run(
        'DELETE FROM responses WHERE post_id = ? AND member_id = ?',
        post.id,
        input.userId,
      );
    } else {
      saveResponse(post, input.userId, String(input.value), context);
    }
    announce(context, post.id);
    return true;
  },

  /** Checking in counts as attending, even if all seats are taken. */
  adminCheckInUser: ({ input }: { input: AdminCheckInUserInput }, context: Context) => {
    const post = requirePostToManage(context, input.postId);
    requireAddressee(post, input.userId, context);
    const [coming = ''] = responseField(post, context).options.values;
    // The first value of the form is stored, so the order of its options matters. For an existing
    // response the conflict clause changes only the value and the check-in, which keeps the
    // original `created`.
    context.database.run(
      `INSERT INTO responses VALUES (?, ?, ?, 1, ?)
       ON CONFLICT DO UPDATE SET value = excluded.value, checked_in = 1`,
      post.id,
      input.userId,
      coming,
      now(),
    );
    announce(context, post.id);
    return true;
  },
};

/**
 * Rejects a response that the member may not give, or may no longer give. Administrators correct responses through
 * other mutations.
 */
function requireChange(post: Post, context: Context) {
  const { options } = responseField(post, context);
  // A function, so that the members are looked up only if the form restricts who may respond.
  // Otherwise being able to read the post is enough.
  const isAsked = () => eligibleMembers(post, options, context).some(({ id }) => id === context.viewer.id);
  if (options.onlyEditable && !isAsked()) refuse('Only the members who were asked can respond to this post.');
  if (prerequisites(post, context).some(({ completed }) => !completed))
    refuse('Complete the other posts first.');
  const { event_datetime } = valuesOf(post);
  if (isOver({ event_datetime })) refuse('This event is over.');
  const { lockout, start_datetime = 0 } = (event_datetime ?? {}) as EventTimes;
  // With the time at 1000000, a start at 1050000 is soon because it lies before 1086400, and one
  // at 1100000 isn't. A missing start becomes 0, which is never in the future, so the lockout
  // doesn't apply.
  const isSoon = start_datetime > now() && start_datetime < now() + DAY;
  // The caller has already ruled out an unchanged response, so a member found attending here is
  // about to give up the seat.
  if (lockout && isSoon && responseOf(post, context) === ATTENDING)
    refuse('The event starts in less than 24 hours, so you can no longer cancel.');
}

interface EventTimes {
  lockout?: boolean;
  start_datetime?: number;
}

/**
 * Uses `responsesTo` rather than `eligibleMembers`, so that administrators can still correct the
 * responses of people who have left the audience since.
 */
function requireAddressee(post: Post, memberId: number, context: Context) {
  if (!responsesTo(post, context).some(({ member }) => member.id === memberId))
    refuse('This member wasn’t asked to respond to this post.');
}

function saveResponse(post: Post, memberId: number, value: string, context: Context) {
  const { values } = responseField(post, context).options;
  if (!values.includes(value)) refuse('Choose one of the responses.');
  if (value === ATTENDING && !hasSeat(post, memberId, context)) refuse('This event is full.');
  // Replacing drops the old row, so columns not named here, such as the check-in, start over.
  // Callers must therefore skip saves that change nothing if the check-in is to survive.
  context.database.run(
    'INSERT OR REPLACE INTO responses (post_id, member_id, value, created) VALUES (?, ?, ?, ?)',
    post.id,
    memberId,
    value,
    now(),
  );
}

function hasSeat(post: Post, memberId: number, context: Context) {
  const { max_responses } = (valuesOf(post).viewer_input ?? {}) as { max_responses?: number | string | null };
  // An empty string means no limit and must be caught here, since `Number('')` is 0 and would
  // close the event. A real 0 does count as a limit.
  const isLimited = max_responses !== undefined && max_responses !== null && max_responses !== '';
  if (!isLimited) return true;
  // Suppose there are 10 seats and 12 members attending. For one of them `others` is 11, and 12 >
  // 11 lets them stay; for a newcomer `others` is 12, and both tests fail.
  const others = countAttending(post, context, memberId);
  // A member with a seat keeps it, even if check-ins have exceeded the number of seats.
  return others < Number(max_responses) || countAttending(post, context) > others;
}
