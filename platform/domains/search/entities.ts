import type { SearchByTypeInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { fold, wordsIn } from '../../words';
import { requireRoom } from '../rooms/rights';
import { type Offer, offers, type Scope } from './offers';

/** Clients take an answer with fewer than this for everything there is. */
const MOST_FOUND = 100;

/** What a picker offers for a text, names that begin with it first; for no text, the first of all. */
export function searchEntities({ input }: { input: SearchByTypeInput }, context: Context) {
  const roomId = input.roomId ? requireRoom(context, input.roomId).id : null;
  const filters = (input.typeSpecificFilters ?? {}) as Scope['filters'];
  const offered = offers[input.type]({ context, roomId, filters });

  // A mention in a text names one member, and nobody whose alias only resembles it.
  const alias = /^@(\S+)$/.exec(input.searchText.trim())?.[1];
  const found = alias
    ? offered.filter((offer) => isCalled(offer, alias))
    : matching(offered, input.searchText);
  return found.slice(0, MOST_FOUND).map(({ entity }) => entity);
}

function isCalled({ entity: { type, typeSpecificProps } }: Offer, alias: string) {
  return type === 'user' && fold(String(typeSpecificProps.alias)) === fold(alias);
}

/** Those of which every word stands in a name: first names that begin with the text, then those with such a word. */
export function matching<Named extends Pick<Offer, 'names'>>(offered: readonly Named[], text: string) {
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
