import type { SearchByTypeInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { fold, wordsIn } from '../../words';
import { requireRoom } from '../rooms/rights';
import { type Candidate, candidatesOf, type Scope } from './candidates';

/** If a response has fewer results than this, clients treat it as complete. */
const MAX_RESULTS = 100;

/** The suggestions of a picker: names that begin with the text come first. Without a text, the first ones of all. */
export function searchEntities({ input }: { input: SearchByTypeInput }, context: Context) {
  const roomId = input.roomId ? requireRoom(context, input.roomId).id : null;
  const filters = (input.typeSpecificFilters ?? {}) as Scope['filters'];
  const offered = candidatesOf[input.type]({ context, roomId, filters });

  // A mention finds only the member with exactly this alias, not similar ones.
  const alias = /^@(\S+)$/.exec(input.searchText.trim())?.[1];
  const found = alias
    ? offered.filter((offer) => isCalled(offer, alias))
    : matching(offered, input.searchText);
  return found.slice(0, MAX_RESULTS).map(({ entity }) => entity);
}

function isCalled({ entity: { type, typeSpecificProps } }: Candidate, alias: string) {
  return type === 'user' && fold(String(typeSpecificProps.alias)) === fold(alias);
}

/** Keeps the items with a name that contains every word: first those that begin with the text, then the others. */
export function matching<Named extends Pick<Candidate, 'names'>>(offered: readonly Named[], text: string) {
  const words = wordsIn(text);
  const start = words.join(' ');
  return offered
    .map((offer) => ({ offer, names: offer.names.map((name) => wordsIn(name).join(' ')) }))
    .filter(({ names }) => words.every((word) => names.some((name) => name.includes(word))))
    .map(({ offer, names }) => {
      const isFirst = names.some((name) => name.startsWith(start));
      const rank = isFirst ? 0 : names.some((name) => name.includes(` ${start}`)) ? 1 : 2;
      return { offer, name: names[0] ?? '', rank };
    })
    .sort((one, other) => one.rank - other.rank || one.name.localeCompare(other.name))
    .map(({ offer }) => offer);
}
