import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { generateMenuPlaceholder, generateUnknownOption } from './autoCompleteCallbacks';

export type PickerOption = SearchEntity | ReturnType<typeof generateMenuPlaceholder>;

export const isChoosable = (option: PickerOption): option is SearchEntity =>
  option.type !== 'menu-placeholder';

const SEARCHING = generateMenuPlaceholder('loader', 'Searching...');
const NO_OPTIONS = generateMenuPlaceholder('noOptions', 'No Options');

interface Offer {
  offered: readonly SearchEntity[];
  chosen: readonly SearchEntity[];
  text: string;
  /** Whether to filter by the text. Results of a server search are already filtered. */
  isFiltered: boolean;
  isSearching: boolean;
  /** Whether the search has failed, as opposed to finding nothing. */
  hasFailed: boolean;
  offerCreateOption: boolean;
  /** The maximum number of rows to render. */
  limit: number;
}

/** The rows of a picker's list. Stops once it has enough, since there may be ten thousand options. */
export function getDynamicOptions(offer: Offer): PickerOption[] {
  const { offered, chosen, text, isFiltered, isSearching, hasFailed, offerCreateOption, limit } = offer;
  const wanted = isFiltered ? asTyped(text) : '';
  const chosenIds = new Set(chosen.map(({ id }) => id));
  const rows: PickerOption[] = [];
  for (const option of offered) {
    if (rows.length >= limit) break;
    if (!chosenIds.has(option.id) && (!wanted || asTyped(option.label).includes(wanted))) rows.push(option);
  }
  if (offerCreateOption && text.trim() && !offered.some(({ label }) => label === text))
    rows.unshift(generateUnknownOption(text));
  if (isSearching) rows.unshift(SEARCHING);
  return rows.length > 0 || hasFailed ? rows : [NO_OPTIONS];
}

/** Ignores case and accents. */
const asTyped = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();
