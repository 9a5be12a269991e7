import type { SearchResultsInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { pageOf } from '../../paging';
import type { Form } from '../forms/tables';
import type { Member } from '../members/tables';
import { VISIBLE_ROOMS } from '../rooms/rights';
import type { Room } from '../rooms/tables';
import { matching } from './entities';
import { fieldFilter } from './fieldFilters';
import { findPosts } from './findPosts';
import { memberItem, postItem, roomItem } from './listItems';
import { readSearchValue, type SearchRequest } from './searchValue';

const PAGE_SIZE = 30;

/** One result; its id is unlike that of any other, also of another kind. */
interface Hit {
  id: number;
  item: () => object;
}

/** Members and rooms that bear the keyword, then the posts. */
export function getSearchResults({ input }: { input?: SearchResultsInput | null }, context: Context) {
  const request = readSearchValue(input?.searchValue ?? '');
  const hits = [
    ...findMembers(request, context),
    ...findRooms(request, context),
    ...postHits(request, context),
  ];
  const { shown, cursor } = pageOf(hits, input?.cursor, PAGE_SIZE);
  return { results: shown.map(({ item }) => item()), cursor };
}

function postHits(request: SearchRequest, context: Context): Hit[] {
  return findPosts(request, context).map(({ id }) => ({ id: id * 3, item: () => postItem(id, context) }));
}

/** Members are found by name or, with the form of the profiles, by what they say of themselves. */
function findMembers(request: SearchRequest, context: Context): Hit[] {
  const { database } = context;
  const form = database.one<Form>('SELECT * FROM forms WHERE id = ?', request.formId);
  const isByProfile = form?.type === 'profile';
  if (!isByProfile && !isPlain(request)) return [];
  const fits = fieldFilter(database, request.formId, request.fields);
  const members = database
    .all<Member>(`SELECT * FROM members ${request.withDisabled ? '' : 'WHERE NOT disabled'}`)
    .filter(({ fields }) => fits(fields))
    .map((member) => ({ member, names: [member.display_name, member.alias] }));
  return matching(members, request.keyword).map(({ member }) => ({
    id: member.id * 3 + 1,
    item: () => memberItem(member, context),
  }));
}

function findRooms(request: SearchRequest, { database, asker }: Context): Hit[] {
  if (!isPlain(request)) return [];
  const rooms = database
    .all<Room>(`SELECT * FROM rooms WHERE type = 'room' AND id IN ${VISIBLE_ROOMS}`, asker.id)
    .map((room) => ({ room, names: [room.name] }));
  return matching(rooms, request.keyword).map(({ room }) => ({
    id: room.id * 3 + 2,
    item: () => roomItem(room),
  }));
}

/** Every other filter is about posts. */
function isPlain({ keyword, formId, hasAttachment, memberIds, roomIds, start, end }: SearchRequest) {
  const filters = [formId, start, end, ...hasAttachment, ...memberIds, ...roomIds];
  return keyword !== '' && !filters.some(Boolean);
}
