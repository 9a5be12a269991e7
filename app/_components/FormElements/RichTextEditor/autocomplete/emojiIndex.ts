export interface Emoji {
  native: string;
  /** The short name, between colons. */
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

/** Searches emoji by name or keyword. The index loads with the first search. */
export async function searchEmoji(text: string): Promise<Emoji[]> {
  const index = await loadIndex();
  // The index would split the word at a hyphen.
  const found: IndexedEmoji[] | undefined = await index.search(text.replaceAll('-', '_'));
  return (found ?? []).map(({ id, skins }) => ({ native: skins[0]?.native ?? '', colons: `:${id}:` }));
}
