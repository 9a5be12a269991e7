/*
 * Runs the search hooks and queries as members of a test organisation. A signed-in member renders
 * a hook and reads its latest value from `current`, while a colleague runs queries directly,
 * without a component. Hook state is polled, because it changes with a later render; results of
 * awaited calls are checked at once. The expected names and counts depend on the organisation's
 * data, such as at least 60 matches for "pier".
 */
import { GET_FORMS } from 'app/graphql/hooks/forms/useForms';
import { PUBLISH_POST } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { test } from 'app/testing/organisation';
import { newestPostIn } from 'app/testing/posts';
import { expect } from 'vitest';
import { useSubscribeToSearch, useUnsubscribeFromSearch } from './mutations';
import { useCachedLazySearch } from './query/useCachedLazySearch';
import { useLazySearch } from './query/useLazySearch';
import { useLazySearchForMemberByEmail } from './query/useLazySearchForMemberByEmail';
import { useSavedSearch } from './query/useSavedSearch';
import { useSearch } from './query/useSearch';
import { useSearchForEvents } from './query/useSearchForEvents';
import { GET_SEARCH_RESULTS, useSearchResults } from './query/useSearchResults';

test('pickers find members, rooms and groups by parts of their names', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  // The words are in reverse order and lack the accent, yet must match "Lucía Herrera".
  const member = await ines.use(() => useSearch({ type: 'user', searchText: 'herrera lucia' }));
  await expect.poll(() => member.current.data.map(({ label }) => label)).toEqual(['Lucía Herrera']);

  const rooms = await ines.use(() => useLazySearch({ type: 'userAndRoom' }));
  await rooms.current.search('pier');
  // Checks only that the room is included, since this type also returns members whose names may
  // match.
  await expect.poll(() => rooms.current.data.map(({ label }) => label)).toContain('North Pier');

  // Without `preFetch`, cachedSearch would return an empty list for any text.
  const menu = await ines.use(() => useCachedLazySearch({ type: 'user', preFetch: true }));
  const [first] = await menu.current.cachedSearch('jankov');
  expect(first).toMatchObject({ label: 'Vera Jankovic', typeSpecificProps: { alias: 'vera' } });
});

test('a mention finds exactly its member', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const mentions = await ines.use(() => useLazySearch({ type: 'user' }));
  // Reads the answer from the promise rather than from the hook's state, so each call is checked
  // against its own result.
  const find = async (text: string) => (await mentions.current.search(text)).search.map(({ label }) => label);
  // The line breaks and tabs around the mention must not matter.
  expect(await find('\n\t@tomas\n\t')).toEqual(['Tomas Lindqvist']);
  expect(await find('@toma')).toEqual([]);
});

test("an email address is recognized as a member's", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const lookUp = await ines.use(useLazySearchForMemberByEmail);
  const { searchForMemberByEmail: greta } =
    await lookUp.current.searchForMemberByEmail('greta@harbourpine.example');
  expect(greta?.id).toBeGreaterThan(0);
  const { searchForMemberByEmail: nobody } =
    await lookUp.current.searchForMemberByEmail('nobody@example.org');
  // An unknown address is a regular answer, not an error.
  expect(nobody).toBeNull();
});

test("a search that wasn't saved can be subscribed to and unsubscribed from", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const searchValue = 'q=life%20jackets&adv_sort_relevance=1&';
  // The query and both mutations run in one component, so `data` shows what the mutations changed
  // without another request by the test.
  const button = await ines.use(() => ({
    ...useSavedSearch({ searchValue }),
    ...useSubscribeToSearch(),
    ...useUnsubscribeFromSearch(),
  }));
  await button.current.subscribeToSearch({ searchValue, name: 'Jackets' });
  await expect.poll(() => button.current.data).toMatchObject({ name: 'Jackets', subscribed: true });
  // The id exists only once the query shows the new record, so this step relies on the poll above.
  await button.current.unsubscribeFromSearch({ id: button.current.data?.id ?? '' });
  // Unsubscribing keeps the record and only clears its flag.
  await expect.poll(() => button.current.data?.subscribed).toBe(false);
  // A name that consists of a space must be refused, with a message that mentions the name.
  await expect(button.current.subscribeToSearch({ searchValue, name: ' ' })).rejects.toThrow('name');
});

test('the full search finds members, rooms and posts, page by page', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const results = await ines.use(useSearchResults);
  // Before the first search the hook is idle, with an empty list rather than undefined.
  expect(results.current).toMatchObject({ data: [], hasMore: false, loading: false });
  await results.current.getSearchResults('q=pier&adv_sort_relevance=1&');
  await expect.poll(() => results.current.data).toHaveLength(30);
  const kinds = () => results.current.data.map(({ typeSpecificProps }) => typeSpecificProps?.listItemType);
  // The first page must already mix all three kinds.
  expect(new Set(kinds())).toEqual(new Set(['room', 'user', 'post']));
  await results.current.fetchMore();
  // The second page of 30 is appended to the first, not put in its place.
  await expect.poll(() => results.current.data).toHaveLength(60);

  // A filter for a field of the form, and a keyword with accents and an operator.
  const { getForms } = await (await organisation.colleague('ines')).run(GET_FORMS, {});
  // The form's id is looked up, because the filter below refers to the form by number.
  const tickets = getForms.find(({ type }) => type === 'help_desk')?.id;
  // The encoded part decodes to "Open||Closed", which must match posts with either status.
  await results.current.getSearchResults(`form_id_i=${tickets}&ticket_status=Open%7C%7CClosed`);
  // The list still holds the previous search until the answer arrives, so the statuses are read
  // after this wait.
  await expect.poll(() => kinds()[0]).toBe('post');
  const statuses = results.current.data.map(({ typeSpecificProps }) => typeSpecificProps?.status);
  expect(new Set(statuses)).toEqual(new Set(['Open', 'Closed']));
  // Decodes to zôfia OR "xyzzy, with a quotation mark that is never closed. It must give an empty
  // list, although the first word alone finds a member below.
  await results.current.getSearchResults('q=z%C3%B4fia%20OR%20"xyzzy');
  await expect.poll(() => results.current.data).toEqual([]);
  // The keyword has "ô" where the member's name has a plain "o".
  await results.current.getSearchResults('q=z%C3%B4fia');
  await expect.poll(() => results.current.data[0]).toMatchObject({ displayName: 'Zofia Wisniewska' });
});

test('a post is found by one of its words and its author', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const results = await ines.use(useSearchResults);
  // A set, since the number of matching posts by the same author doesn't matter.
  const authors = () =>
    new Set(results.current.data.map(({ user }) => (user as { displayName: string }).displayName));
  await results.current.getSearchResults('q=the%20duarte');
  await expect.poll(authors).toEqual(new Set(['Ximena Duarte']));
});

test("an event is found on its day in its creator's time zone", async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  const postId = await newestPostIn(greta, 'Sports & Outings');
  const { getPost } = await greta.run(GET_POST, { postId });
  // Months count from 0, so 4 is May. 21:00 UTC on May 9 is 9:00 on May 10 in Auckland, 12 hours
  // ahead, so the event's day differs between the two zones. Dividing by 1000 gives seconds.
  const event_datetime = {
    start_datetime: Date.UTC(2099, 4, 9, 21) / 1000,
    end_datetime: Date.UTC(2099, 4, 9, 22) / 1000,
    allDayChecked: false,
    creator_timezone: 'Pacific/Auckland',
  };
  await greta.run(PUBLISH_POST, { input: { postId, content: { form: { event_datetime } } } });
  // The range starts and ends on May 10, the creator's day. A search by the UTC day would miss the
  // event, which is on May 9 there.
  const searchValue = `form_id_i=${getPost.form?.id}&event_datetime=[2099-05-10%20TO%202099-05-10]`;
  const { getSearchResults } = await greta.run(GET_SEARCH_RESULTS, { input: { searchValue } });
  expect(getSearchResults.results).toMatchObject([{ id: postId }]);
});

test('the calendar keeps the months that it has loaded', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const calendar = await ines.use(useSearchForEvents);
  await calendar.current.searchEvents();
  await expect.poll(() => calendar.current.data.allEvents.length).toBeGreaterThan(0);
  // Counted before the second request, as the baseline for the last check.
  const { length } = calendar.current.data.allEvents;
  const [first] = calendar.current.data.allEvents;
  // toCalendar gives an event without a known room an empty color, so this also shows that the
  // room was matched.
  expect(first?.color).toMatch(/^#/);
  const last = new Date();
  // The day is set to 1 together with the month, because a date such as April 30 would otherwise
  // become February 30 and roll over into March.
  last.setMonth(last.getMonth() - 2, 1);
  await calendar.current.searchEvents({ monthYear: `${last.getMonth() + 1}-${last.getFullYear()}` });
  await expect.poll(() => calendar.current.data.allEvents.length).toBeGreaterThan(length);
});
