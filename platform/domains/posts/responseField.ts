import { type Context, refuse } from '../../context';
import { fieldsOf } from '../forms/records';
import type { Member } from '../members/tables';
import { VISIBLE_ROOMS } from '../rooms/rights';
import { audienceOf } from './audience';
import type { FieldEntry } from './content';
import type { Post, Response } from './tables';

/** The response that reserves a seat at an event. */
export const ATTENDING = 'Attending';

/** The options of the form's response field. */
interface FieldOptions {
  values: string[];
  /** The labels that administrators see for the values. */
  list_label?: string[];
  /** The response assumed for members who haven't responded. */
  defaultValue?: string;
  /** The field that lists the members who may respond. */
  onlyEditable?: string;
}

export interface MemberResponse {
  member: Member;
  /** The member's own response, if any. */
  given?: string;
  /** The response that counts, which is the form's default for members who haven't responded. */
  value?: string;
  checkedIn: boolean;
}

type Reader = Pick<Context, 'database'>;

export function responseField(post: Post, { database }: Reader) {
  const field = fieldsOf(database, post.form_id).find(({ type }) => type === 'viewer_input');
  if (!field) return refuse('This post doesn’t ask for a response.');
  const options: FieldOptions = { values: [], ...JSON.parse(field.options) };
  const defaultValue = options.defaultValue ?? (options.values.includes('0') ? '0' : undefined);
  return { id: field.id, options: { ...options, defaultValue } };
}

/** The members who may respond: those listed in the field that the form names, or else the post's whole audience. */
export function eligibleMembers(post: Post, { onlyEditable }: FieldOptions, context: Reader) {
  if (!onlyEditable) return audienceOf(post, context);
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry | undefined>;
  const list = JSON.stringify(fields[onlyEditable]?.value ?? []);
  return context.database.all<Member>(
    `SELECT * FROM members WHERE NOT disabled AND (
       id IN (SELECT value ->> 'user_id' FROM json_each(?))
       OR EXISTS (SELECT 1 FROM groups WHERE id IN (SELECT value ->> 'group_id' FROM json_each(?)) AND (
         everybody IN ('all', iif(external, 'external', 'internal'))
         OR id IN (SELECT group_id FROM group_members WHERE member_id = members.id)))
     ) AND ? IN ${VISIBLE_ROOMS.replace('?', 'members.id')}
     ORDER BY display_name COLLATE NOCASE`,
    list,
    list,
    post.room_id,
  );
}

/**
 * Everybody who may respond, with their response. Includes responses from members who have left since, so that the
 * list matches the number of seats taken.
 */
export function responsesTo(post: Post, context: Reader): MemberResponse[] {
  const { options } = responseField(post, context);
  const asked = eligibleMembers(post, options, context);
  const others = context.database.all<Member>(
    `SELECT members.* FROM responses JOIN members ON id = member_id
     WHERE post_id = ? AND (value = ? OR ?) AND id NOT IN (SELECT value FROM json_each(?))
     ORDER BY display_name COLLATE NOCASE`,
    post.id,
    ATTENDING,
    options.onlyEditable ? 0 : 1,
    JSON.stringify(asked.map(({ id }) => id)),
  );
  const responses = context.database.all<Response>('SELECT * FROM responses WHERE post_id = ?', post.id);
  const answers = new Map(responses.map((response) => [response.member_id, response]));
  return [...asked, ...others].map((member) => {
    const answer = answers.get(member.id);
    return {
      member,
      given: answer?.value,
      value: answer?.value ?? options.defaultValue,
      checkedIn: answer?.checked_in === 1,
    };
  });
}

/** Returns a predicate for the responses that a panel or list shows. */
export function matchesResponseFilter(filter: string) {
  return ({ given, value, checkedIn }: MemberResponse) => {
    if (filter === 'all') return true;
    if (filter === 'no_response') return given === undefined;
    return filter === 'checked_in' ? checkedIn : value === filter;
  };
}

/** The number of seats taken at an event, without `exceptId`. */
export function countAttending({ id }: Post, { database }: Reader, exceptId = 0) {
  const sql = 'SELECT count(*) AS total FROM responses WHERE post_id = ? AND value = ? AND member_id != ?';
  return database.one<{ total: number }>(sql, id, ATTENDING, exceptId)?.total ?? 0;
}

/** How many assignees have completed a group task. Each completes it separately. */
export function progressOfGroupTask(post: Post, context: Reader) {
  const answers = responsesTo(post, context);
  return {
    assigned: answers.length,
    completed: answers.filter(({ given }) => given === 'Completed').length,
    isBegun: answers.some(({ given }) => given !== undefined && given !== 'Not Started'),
  };
}
