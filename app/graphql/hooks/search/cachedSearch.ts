import { deburr, lowerCase, sortBy } from 'es-toolkit';
import type { SearchEntity } from './searchEntity';

/** With this many entities or more, the server searches. Shorter lists are complete. */
export const RESULT_DEFAULT_PAGE_SIZE = 100;
const WINDOW = 300;

/** URLs of images aren't searched. */
const UNSEARCHED = ['avatarSrc', 'iconUrl'];

type Search = (text: string) => Promise<SearchEntity[]>;

/** A search for typing: in the prefetched list if it is complete, otherwise on the server, with a debounce. */
export function makeCachedSearch(search: Search) {
  let everything: Promise<SearchEntity[]> | undefined;
  const searchInWindows = inWindows(search);

  /** After an error, the next search fetches the list again. */
  const prefetch = () => {
    everything ??= search('').catch((error) => {
      everything = undefined;
      throw error;
    });
    return everything;
  };

  const cachedSearch: Search = async (text) => {
    const entities = await prefetch();
    if (entities.length >= RESULT_DEFAULT_PAGE_SIZE) return searchInWindows(text);
    return matching(entities, text);
  };
  return { prefetch, cachedSearch };
}

function textsOf({ label, typeSpecificProps }: SearchEntity) {
  const known = Object.entries(typeSpecificProps).filter(([name]) => !UNSEARCHED.includes(name));
  return [label, ...known.map(([, value]) => String(value ?? ''))];
}

/** Names that start with the text come first, then names with another word that does. */
function matching(entities: readonly SearchEntity[], text: string) {
  const typed = searchForms(text);
  const ranked = entities.map((entity) => {
    const places = textsOf(entity).flatMap((known) =>
      searchForms(known).map((form, index) => rankOf(form, typed[index] ?? '')),
    );
    return { entity, rank: Math.min(...places) };
  });
  return sortBy(
    ranked.filter(({ rank }) => rank < UNFIT),
    ['rank'],
  ).map(({ entity }) => entity);
}

const UNFIT = 3;

function rankOf(known: string, typed: string) {
  if (known.startsWith(typed)) return 0;
  if (known.includes(` ${typed}`)) return 1;
  return known.includes(typed) ? 2 : UNFIT;
}

/** Splits words at capitals ("JohnDoe" as "john doe") and removes apostrophes ("O’Hara" as "ohara"). */
function searchForms(text: string) {
  const plain = deburr(text.replace(/['’]/g, ''));
  return [lowerCase(plain), lowerCase(plain.toLowerCase())];
}

/**
 * Searches at once, then waits until the calls have paused for 300 ms. All calls in between resolve to the result for
 * the last text.
 */
function inWindows(search: Search): Search {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: { text: string; response: Promise<SearchEntity[]>; run: () => void } | undefined;

  const close = () => {
    timer = undefined;
    waiting?.run();
    waiting = undefined;
  };

  return (text) => {
    const isOpen = timer !== undefined;
    clearTimeout(timer);
    timer = setTimeout(close, WINDOW);
    if (!isOpen) return search(text);
    if (waiting) {
      waiting.text = text;
      return waiting.response;
    }
    let run = () => {};
    const response = new Promise<SearchEntity[]>((settle) => {
      run = () => settle(search(next.text));
    });
    const next = { text, response, run };
    waiting = next;
    return response;
  };
}
