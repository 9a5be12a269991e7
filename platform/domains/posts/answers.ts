import { type Context, refuse } from '../../context';
import { fieldsOf } from '../forms/records';
import { groupsOf } from '../members/records';
import type { Member } from '../members/tables';
import { audienceOf } from './audience';
import type { FieldEntry } from './content';
import type { Post, Response } from './tables';

/** What the form says of its response field. */
interface FieldOptions {
  values: string[];
  /** Counts as the answer of those who gave none. */
  defaultValue?: string;
  /** The field that lists who may answer. */
  onlyEditable?: string;
}

export interface Answer extends Pick<Member, 'display_name' | 'id'> {
  member: Member;
  /** Undefined without an answer. */
  value?: string;
  checkedIn: boolean;
}

export function responseField(post: Post, { database }: Pick<Context, 'database'>) {
  const field = fieldsOf(database, post.form_id).find(({ type }) => type === 'viewer_input');
  if (!field) return refuse('This post asks for no answer.');
  return { id: field.id, options: JSON.parse(field.options) as FieldOptions };
}

/** Whom the post asks: those on the list that the form names, or its whole audience. */
export function addressees(post: Post, { onlyEditable }: FieldOptions, context: Pick<Context, 'database'>) {
  const audience = audienceOf(post, context);
  if (!onlyEditable) return audience;
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry | undefined>;
  const listed = (fields[onlyEditable]?.value ?? []) as { user_id?: number; group_id?: number }[];
  return audience.filter((member) => {
    const groupIds = groupsOf(context.database, member).map(({ id }) => id);
    return listed.some(
      ({ user_id, group_id }) => user_id === member.id || (group_id && groupIds.includes(group_id)),
    );
  });
}

/** Everybody whom the post asks, with what they answered. */
export function answersTo(post: Post, context: Pick<Context, 'database'>): Answer[] {
  const { options } = responseField(post, context);
  const responses = context.database.all<Response>('SELECT * FROM responses WHERE post_id = ?', post.id);
  const given = new Map(responses.map((response) => [response.member_id, response]));
  return addressees(post, options, context).map((member) => ({
    id: member.id,
    display_name: member.display_name,
    member,
    value: given.get(member.id)?.value,
    checkedIn: given.get(member.id)?.checked_in === 1,
  }));
}

/** Whether an answer belongs to what a panel or list asks for. */
export function isAnswered(filter: string, post: Post, context: Pick<Context, 'database'>) {
  const { values, defaultValue = values.includes('0') ? '0' : undefined } = responseField(
    post,
    context,
  ).options;
  return ({ value, checkedIn }: Pick<Answer, 'checkedIn' | 'value'>) => {
    if (filter === 'all') return true;
    if (filter === 'no_response') return value === undefined;
    if (filter === 'checked_in') return checkedIn;
    return (value ?? defaultValue) === filter;
  };
}

/** Everybody on its list does a group task once. */
export function progressOfGroupTask(post: Post, context: Pick<Context, 'database'>) {
  const answers = answersTo(post, context);
  return {
    assigned: answers.length,
    completed: answers.filter(({ value }) => value === 'Completed').length,
    isBegun: answers.some(({ value }) => value !== undefined && value !== 'Not Started'),
  };
}
