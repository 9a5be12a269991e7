export interface Emoji {
  native: string;
  /** Its short name between two colons. */
  colons: string;
}

interface IndexedEmoji {
  id: string;
  skins: { native: string }[];
}

async function loadIndex() {
  const [{ default: data }, { init, SearchIndex }] = await Promise.all([
    import('@emoji-mart/data'),
    import('emoji-mart'),
  ]);
  await init({ data });
  return SearchIndex;
}

/** Looks emoji up by name or word; the index loads with the first search. */
export async function searchEmoji(text: string): Promise<Emoji[]> {
  const index = await loadIndex();
  // A hyphen would split the word.
  const found: IndexedEmoji[] | undefined = await index.search(text.replaceAll('-', '_'));
  return (found ?? []).map(({ id, skins }) => ({ native: skins[0]?.native ?? '', colons: `:${id}:` }));
}
