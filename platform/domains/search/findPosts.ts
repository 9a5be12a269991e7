/*
 * Translates a search request into one SQL query and then drops the posts that SQL alone can't
 * judge. Conditions and their values are collected side by side, so each condition must be added
 * together with its values and in the order of its placeholders. The full-text table joins in only
 * when the keyword has words. Field filters and attachment kinds are checked afterwards in code,
 * because they depend on the form's rules and on how an attachment is classified.
 */
import type { Context } from '../../context';
import { wordsIn } from '../../words';
import type { Member } from '../members/tables';
import { kindOf } from '../posts/attachments';
import { highlighted } from '../posts/highlights';
import { READABLE, readableBy } from '../posts/rights';
import type { Attachment, Post } from '../posts/tables';
import { endOf, fieldFilter, startOf } from './fieldFilters';
import type { SearchRequest } from './searchValue';

/** The ids of the matching posts, by relevance or newest first. With `onlyPostId`, only that post is checked. */
export function findPosts(request: SearchRequest, context: Context, onlyPostId?: number) {
  const words = wordsIn(request.keyword);
  // A keyword of nothing but punctuation has no words. Without this line it would act like an
  // empty keyword and list all readable posts.
  if (words.length === 0 && request.keyword.trim() !== '') return [];
  const conditions = ['NOT draft', 'NOT deleted', READABLE];
  const values: (number | string)[] = [...readableBy(context)];
  const keep = (condition: string, ...its: (number | string)[]) => {
    conditions.push(condition);
    values.push(...its);
  };
  // An empty list gives "IN ()", which SQLite accepts and which matches nothing. The author
  // condition below relies on this for words that are in no member's name.
  const oneOf = (ids: readonly number[]) => `IN (${ids.map(() => '?').join(', ')})`;

  // Quoting keeps a word from being read as a search operator.
  const terms = words.map((word) => `"${word}"*`);
  const authors = words.map((word) => membersNamed(word, context));
  if (authors.some((ids) => ids.length > 0)) {
    // Members often search for a word of the post together with its author's name.
    keep('post_words MATCH ?', terms.join(' OR '));
    // Each word must be in the post or in its author's name. For "anna budget", a post by Anna
    // that contains only "budget" passes, but one that contains neither word is already dropped by
    // the MATCH above.
    for (const [index, term] of terms.entries()) {
      const ids = authors[index] ?? [];
      const hasWord = 'posts.id IN (SELECT rowid FROM post_words WHERE post_words MATCH ?)';
      keep(`(${hasWord} OR posts.member_id ${oneOf(ids)})`, term, ...ids);
    }
  } else if (words.length > 0) keep('post_words MATCH ?', terms.join(' '));
  if (onlyPostId !== undefined) keep('posts.id = ?', onlyPostId);
  if (request.formId > 0) keep('form_id = ?', request.formId);
  if (!request.withArchived) keep('NOT archived');
  if (request.memberIds.length > 0) keep(`posts.member_id ${oneOf(request.memberIds)}`, ...request.memberIds);
  if (request.roomIds.length > 0) keep(`room_id ${oneOf(request.roomIds)}`, ...request.roomIds);
  if (request.mentionedIds.length > 0) {
    const mentioned = "SELECT value ->> 'user_id' FROM json_each(posts.mentions)";
    keep(
      `EXISTS (${mentioned} WHERE value ->> 'user_id' ${oneOf(request.mentionedIds)})`,
      ...request.mentionedIds,
    );
  }
  if (request.folder) keep('folder_id IN (SELECT id FROM folders WHERE name = ?)', request.folder);
  if (request.highlight) {
    const { sql, values: its } = highlighted(request.highlight, context);
    keep(sql, ...its);
  }
  if (request.start) keep('posts.created >= ?', startOf(request.start) ?? 0);
  // The end date counts in full: endOf gives the last second of that day in UTC.
  if (request.end) keep('posts.created <= ?', endOf(request.end) ?? 0);
  const source = words.length > 0 ? 'post_words JOIN posts ON posts.id = post_words.rowid' : 'posts';
  // bm25 works only in a query that matches against post_words, so a search without words is
  // always sorted by activity.
  const isRanked = words.length > 0 && request.isByRelevance;
  const fits = fieldFilter(context.database, request.formId, request.fields);
  const hasKind = (id: number, kind: string) =>
    context.database
      .all<Attachment>('SELECT * FROM attachments WHERE post_id = ?', id)
      .some((attachment) => kindOf(attachment) === kind);
  return context.database
    .all<Pick<Post, 'fields' | 'id'>>(
      `SELECT posts.id, fields FROM ${source} WHERE ${conditions.join(' AND ')}
       ORDER BY ${isRanked ? 'bm25(post_words, 5, 1), ' : ''}active DESC, posts.id DESC`,
      ...values,
    )
    .filter(({ id, fields }) => fits(fields) && request.hasAttachment.every((kind) => hasKind(id, kind)));
}

/**
 * Compares the beginnings of the words in a name, so part of a first or last name is enough.
 * Disabled members are included, and their posts can still be found by author.
 */
function membersNamed(word: string, { database }: Context) {
  return database
    .all<Pick<Member, 'display_name' | 'id'>>('SELECT id, display_name FROM members')
    .filter(({ display_name }) => wordsIn(display_name).some((name) => name.startsWith(word)))
    .map(({ id }) => id);
}
