/*
 * Answers the main search with one mixed, paged list. The saved query string is parsed into a
 * request, each source returns its hits in order of rank, and the lists are joined in a fixed
 * order. Duplicates are then removed, a page is cut out, and only the hits on that page are turned
 * into full rows.
 */
import { uniqBy } from 'es-toolkit';
import type { SearchResultsInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { pageOf } from '../../paging';
import { fieldsOf, profileForm } from '../forms/records';
import type { Member } from '../members/tables';
import { VISIBLE_ROOMS } from '../rooms/rights';
import type { Room } from '../rooms/tables';
import { matching } from './entities';
import { fieldFilter } from './fieldFilters';
import { findPosts } from './findPosts';
import { memberItem, postItem, roomItem } from './listItems';
import { readSearchValue, type SearchRequest } from './searchValue';

const PAGE_SIZE = 30;

/** A search result. Its id is unique across members, rooms and posts. */
interface Hit {
  /**
   * Made from the table's id times 3 plus 0 for posts, 1 for members and 2 for rooms: post 7 is
   * 21, member 7 is 22 and room 7 is 23. A new kind of result would need a new factor everywhere.
   */
  id: number;
  /**
   * Delayed until the page is known, because building a row can take several lookups.
   */
  item: () => object;
}

/** Members and rooms whose name matches the keyword, then members whose profile matches it, then posts. */
export function getSearchResults({ input }: { input?: SearchResultsInput | null }, context: Context) {
  const request = readSearchValue(input?.searchValue ?? '');
  const hits = [
    ...findMembers(request, context, ({ display_name, alias }) => [display_name, alias]),
    ...findRooms(request, context),
    ...findMembers(request, context, profileTexts(context)),
    ...postHits(request, context),
  ];
  // uniqBy keeps the first occurrence, so a member found by both name and profile stays among the
  // name matches.
  const { shown, cursor } = pageOf(
    uniqBy(hits, ({ id }) => id),
    input?.cursor,
    PAGE_SIZE,
  );
  return { results: shown.map(({ item }) => item()), cursor };
}

function postHits(request: SearchRequest, context: Context): Hit[] {
  return findPosts(request, context).map(({ id }) => ({ id: id * 3, item: () => postItem(id, context) }));
}

/** If the profile form is selected, its fields filter the members as well. */
function findMembers(request: SearchRequest, context: Context, textsOf: (member: Member) => string[]): Hit[] {
  const { database } = context;
  const isByProfile = request.formId === profileForm(database).id;
  // With the profile form selected, an empty keyword is allowed and lists all members that fit the
  // fields. Otherwise members appear only for a plain keyword search.
  if (!isByProfile && !isPlain(request)) return [];
  const fits = fieldFilter(database, request.formId, request.fields);
  const members = database
    .all<Member>(`SELECT * FROM members ${request.withDisabled ? '' : 'WHERE NOT disabled'}`)
    .filter(({ fields }) => fits(fields))
    .map((member) => ({ member, names: textsOf(member) }));
  return matching(members, request.keyword).map(({ member }) => ({
    id: member.id * 3 + 1,
    item: () => memberItem(member, context),
  }));
}

/** The profile texts that every member may read. */
function profileTexts({ database }: Context) {
  // Fields with a narrower audience are left out, because a match alone would reveal something
  // about their content.
  const readable = fieldsOf(database, profileForm(database).id).filter(
    ({ search_rules, security }) => search_rules === 'string' && security === 'all',
  );
  return ({ fields }: Member) => {
    const values = JSON.parse(fields) as Record<string, { value?: unknown } | undefined>;
    // Tags become spaces, so that words on either side of a tag don't run together.
    return readable.map(({ name }) => String(values[name]?.value ?? '').replace(/<[^>]*>/g, ' '));
  };
}

function findRooms(request: SearchRequest, { database, viewer }: Context): Hit[] {
  if (!isPlain(request)) return [];
  const rooms = database
    .all<Room>(`SELECT * FROM rooms WHERE type = 'room' AND id IN ${VISIBLE_ROOMS}`, viewer.id)
    .map((room) => ({ room, names: [room.name] }));
  return matching(rooms, request.keyword).map(({ room }) => ({
    id: room.id * 3 + 2,
    item: () => roomItem(room),
  }));
}

/** All other filters apply to posts only. */
function isPlain(request: SearchRequest) {
  const { keyword, formId, hasAttachment, memberIds, roomIds, mentionedIds, fields } = request;
  const { folder, highlight, start, end } = request;
  const filters = [formId, folder, highlight, start, end, fields.length];
  const lists = [hasAttachment, memberIds, roomIds, mentionedIds];
  // Unset filters are 0, empty or null and so count as false. The lists are flattened first, since
  // even an empty array would count as true.
  return keyword !== '' && ![...filters, ...lists.flat()].some(Boolean);
}
