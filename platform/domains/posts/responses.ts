import type {
  AdminCheckInUserInput,
  AdminSetViewerInputInput,
  SetViewerInputInput,
  ViewerInputStateInput,
} from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { fold } from '../../words';
import { memberRecord } from '../members/records';
import { addressees, answersTo, isAnswered, responseField } from './answers';
import type { FieldEntry } from './content';
import { announce } from './publishing';
import { postRecord } from './records';
import { administers, requirePost } from './rights';
import type { Post } from './tables';

const NO_RESPONSE = 'No Response';

function requirePostToManage(context: Context, postId: number) {
  const post = requirePost(context, postId);
  return administers(context, post)
    ? post
    : refuse('Only an administrator of this room can see and change answers.');
}

export const responseQueries = {
  getPostViewerInputStats: ({ input }: { input: ViewerInputStateInput }, context: Context) => {
    const { postId, searchQuery } = input;
    const responseFilter = input.responseFilter ?? 'all';
    const post = requirePostToManage(context, postId);
    const answers = answersTo(post, context);
    const requested = answers.filter(isAnswered(responseFilter, post, context));
    const wanted = fold(searchQuery ?? '').trim();
    return {
      id: JSON.stringify([postId, responseFilter, searchQuery ?? '']),
      users: requested
        .filter(({ member }) =>
          [member.display_name, member.alias].some((name) => fold(name).includes(wanted)),
        )
        .map(({ member, value, checkedIn }) => ({
          response: value ?? NO_RESPONSE,
          checkedIn,
          user: memberRecord(member),
        })),
      counts: {
        all: answers.length,
        noResponse: answers.filter(({ value }) => value === undefined).length,
        requestedStatus: requested.length,
      },
    };
  },
};

export const responseMutations = {
  setViewerInput: ({ input }: { input: SetViewerInputInput }, context: Context) => {
    const post = requirePost(context, input.postId);
    const { id, options } = responseField(post, context);
    if (id !== input.formFieldId || post.draft) refuse('This post asks for no answer.');
    const isAsked = addressees(post, options, context).some((member) => member.id === context.asker.id);
    if (!isAsked && !administers(context, post)) refuse('This post asks others for their answer.');
    saveAnswer(post, context.asker.id, String(input.value), context);
    announce(context, post.id);
    return postRecord(post, context);
  },

  adminSetViewerInput: ({ input }: { input: AdminSetViewerInputInput }, context: Context) => {
    const post = requirePostToManage(context, input.postId);
    if (input.value === NO_RESPONSE) {
      context.database.run(
        'DELETE FROM responses WHERE post_id = ? AND member_id = ?',
        post.id,
        input.userId,
      );
    } else {
      saveAnswer(post, input.userId, String(input.value), context);
    }
    announce(context, post.id);
    return true;
  },

  /** Whoever is there has answered with their coming. */
  adminCheckInUser: ({ input }: { input: AdminCheckInUserInput }, context: Context) => {
    const post = requirePostToManage(context, input.postId);
    const [coming = ''] = responseField(post, context).options.values;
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

function saveAnswer(post: Post, memberId: number, value: string, context: Context) {
  const { values } = responseField(post, context).options;
  if (!values.includes(value)) refuse('This is not one of the answers.');
  if (value === 'Attending' && !hasSeat(post, memberId, context)) refuse('All seats are taken.');
  context.database.run(
    'INSERT OR REPLACE INTO responses (post_id, member_id, value, created) VALUES (?, ?, ?, ?)',
    post.id,
    memberId,
    value,
    now(),
  );
}

function hasSeat(post: Post, memberId: number, { database }: Context) {
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry | undefined>;
  const { max_responses } = (fields.viewer_input?.value ?? {}) as { max_responses?: number | string };
  if (max_responses === undefined || max_responses === '') return true;
  const others = database.one<{ total: number }>(
    "SELECT count(*) AS total FROM responses WHERE post_id = ? AND value = 'Attending' AND member_id != ?",
    post.id,
    memberId,
  );
  return (others?.total ?? 0) < Number(max_responses);
}
