/*
 * Turns emoji searches into collections for the suggestion menu: `:` with text after it, and four
 * whole triggers such as `<3`. Both ways end in `searchEmoji`, and a pick inserts the emoji
 * itself, not its name.
 */
import { bareRecord } from 'app/_helpers/bareRecord';
import { type Emoji, searchEmoji } from './emojiIndex';
import { suggestedSpan } from './markup';
import type { Collection, Suggestion } from './Suggestion';

/** Emoticons by the characters after ":". */
const EMOTICONS: Partial<Record<string, string>> = bareRecord({
  ')': 'slightly_smiling_face',
  '-)': 'slightly_smiling_face',
  '/': 'confused',
  '(': 'disappointed',
  '-(': 'disappointed',
  p: 'stuck-out-tongue',
  '-p': 'stuck-out-tongue',
  b: 'stuck-out-tongue',
  '-b': 'stuck-out-tongue',
  D: 'smile',
  '-D': 'smile',
  '*': 'kissing-heart',
  '-*': 'kissing-heart',
});

/**
 * Takes only the best-ranked hit. Without one the list is empty.
 */
async function findShortcut(name: string) {
  const [emoji] = await searchEmoji(name);
  return emoji ? [suggestEmoji(emoji, true)] : [];
}

/** An emoticon shows only the emoji, without its name. */
function suggestEmoji({ native, colons }: Emoji, isShort = false): Suggestion {
  return {
    key: colons,
    entry: (
      <>
        <span className="emoji">{native}</span>
        {isShort ? '' : colons}
      </>
    ),
    markup: suggestedSpan(native),
  };
}

const getShortEmojiCollection = (trigger: string, name: string): Collection => ({
  trigger,
  isWhole: true,
  // Ignores the typed text, as the name is fixed: `<3` looks up `heart`.
  find: () => findShortcut(name),
});

export const emojiCollections: Collection[] = [
  {
    trigger: ':',
    minLength: 1,
    // `:D` is an emoticon and gives the single emoji for `smile`. `:smi` isn't one, so it lists
    // every hit with its name. Case matters: `:d` is a search.
    find: async (typed) => {
      const emoticon = EMOTICONS[typed];
      return emoticon
        ? findShortcut(emoticon)
        : (await searchEmoji(typed)).map((emoji) => suggestEmoji(emoji));
    },
  },
  getShortEmojiCollection('<3', 'heart'),
  getShortEmojiCollection('8)', 'sunglasses'),
  getShortEmojiCollection('haha', 'joy'),
  getShortEmojiCollection('LOL', 'joy'),
];
