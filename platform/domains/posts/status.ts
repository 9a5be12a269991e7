import { type Context, now } from '../../context';
import { choiceText } from '../forms/choiceText';
import { progressOfGroupTask } from './responseField';
import type { Post } from './tables';
import { responseOf, valuesOf } from './values';

type Values = Record<string, unknown>;

/** The status that lists and pages show for the post's type, above all whether the member still has to act. */
export function kindProps(post: Post, context: Context) {
  const values = valuesOf(post);
  const response = () => responseOf(post, context);
  return {
    ...KINDS[post.type]?.(values, response),
    ...(post.type === 'task' && 'viewer_input' in values
      ? { progress: progressOfGroupTask(post, context) }
      : {}),
    ...(post.pending ? { status: 'Pending approval' } : {}),
    membersSubscribedToPost: context.database.one<{ total: number }>(
      "SELECT count(*) AS total FROM post_marks WHERE post_id = ? AND kind = 'follow'",
      post.id,
    )?.total,
  };
}

const ticket = (values: Values) => ({ status: capitalized(values.ticket_status) || 'Open' });

const KINDS: Record<string, (values: Values, response: () => string | undefined) => Values> = {
  event: (values, response) => ({ ...eventProps(values), status: eventStatus(values, response()) }),
  event_vo: (values) => ({ ...eventProps(values), status: isOver(values) ? PAST : 'Upcoming' }),
  task: (values, response) => ({
    dueDate: values.due_date,
    status: capitalized(response() ?? values.done) || 'Not started',
  }),
  training: (_, response) => ({ status: response() === '1' ? 'Completed' : 'Incomplete' }),
  policy: (_, response) => ({ status: response() === '1' ? 'Accepted' : 'Unacknowledged' }),
  help_desk: ticket,
  ticketing: ticket,
  pocket_listing: ({ bedrooms, baths, price }) => ({ status: 'Pocket Listing', bedrooms, baths, price }),
};

const PAST = 'Past event';

function eventProps({ event_datetime }: Values) {
  return { datetime: event_datetime };
}

function eventStatus(values: Values, response: string | undefined) {
  return isOver(values) ? PAST : capitalized(response) || 'No response';
}

export function isOver({ event_datetime }: Values) {
  const { start_datetime, end_datetime, allDayChecked } = (event_datetime ?? {}) as {
    start_datetime?: number;
    end_datetime?: number | null;
    allDayChecked?: boolean;
  };
  const end = end_datetime ?? start_datetime;
  // The end of an all-day event is stored as the midnight at which its last day begins.
  return end !== undefined && end + (allDayChecked ? 24 * 3600 : 0) < now();
}

/** Capitalizes a status for display, such as "In progress", whatever the form's choice looks like. */
function capitalized(choice: unknown) {
  const text = choiceText(choice);
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}
