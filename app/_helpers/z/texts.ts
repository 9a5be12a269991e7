/*
 * Formats numbers, sizes and words for display, strips or decodes markup, and reads loosely
 * written data. The functions keep no state between calls. Reading a post's field reaches further
 * than the rest: it changes the post that it is given, and finds its formatter by name on
 * `window.z` at the time of the call.
 */
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { stripTags } from 'app/_helpers/stripTags';

/**
 * Null and undefined become empty text. Numeric references serve both kinds of quotes: `"` becomes
 * `&#34;`.
 */
export const escapeAttribute = (text: unknown) =>
  String(text ?? '').replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** Converts a number to a larger unit with two decimals, rounded down: 1239 in thousands is "1.23". */
const cut = (number: number, unit: number) => String(Math.floor((number * 100) / unit) / 100);

/**
 * Puts a comma before each group of three digits, except after a decimal point: 1234.5678 becomes
 * "1,234.5678".
 */
const commaNumber = (number: number) => String(number).replace(/\B(?<!\.\d*)(?=(\d{3})+(?!\d))/g, ',');

const titled = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

const strip = (html?: string | null) => stripTags(html ?? '');

/**
 * Accepts objects, arrays and null. Text such as "5" is valid JSON but gives false.
 */
const isJsonString = (text: string) => {
  try {
    return typeof JSON.parse(text) === 'object';
  } catch {
    return false;
  }
};

/**
 * Largest first, because the search takes the first unit that fits.
 */
const SIZES = [
  [1024 ** 3, 'GB'],
  [1024 ** 2, 'MB'],
  [1024, 'KB'],
] as const;

interface LegacyPost {
  content?: { form?: Record<string, { value?: unknown; used?: boolean } | undefined> };
}

/** Helpers for text, numbers and loosely formatted data. */
export const texts = {
  commaNumber,
  commaNumberK: (number: number) => {
    if (number > 999_999) return `${cut(number, 1_000_000)}M`;
    return number > 999 ? `${cut(number, 1000)}K` : commaNumber(number);
  },
  fileSize: (bytes: number) => {
    // 1536 bytes reach KB but not MB, and 1536 / 1024 = 1.5 is rounded to "2KB". Below 1024 the
    // bytes stay as they are.
    const [size, unit] = SIZES.find(([least]) => bytes >= least) ?? [1, 'b'];
    return `${Math.round(bytes / size)}${unit}`;
  },
  /** Cuts the text after a whole word, if there is one. */
  truncate: (text: string, length: number) => {
    if (text.length <= length) return text;
    // Searches from the limit on, so that a word crossing it is seen whole, then drops that word.
    // With "one two three" and 5, the blank at 7 gives "one two", which is too long, so "one..."
    // remains. A single long word has no blank to go back to and stays whole.
    const blank = text.indexOf(' ', length);
    const short = blank > 0 ? text.slice(0, blank) : text;
    const last = short.lastIndexOf(' ');
    return `${short.length > length && last > 0 ? short.slice(0, last) : short}...`;
  },
  toTitleCase: (text: string) => text.replace(/\w\S*/g, titled),
  toTitleCaseMultiple: (text: string, separator: string) =>
    text.replace(/\w\S*/g, (run) => run.split(separator).map(titled).join('/')),
  strip,
  stripTags: strip,
  decodeEntities: () => decodeEntities,
  unescapePreCodeBlocks: (html: string) =>
    /<pre><code>.*<\/code><\/pre>/is.test(html)
      ? html.replace(/&(amp|lt|gt|quot|#39);/g, (reference) => decodeEntities(reference))
      : html,
  /** Returns invalid text unchanged. With `fix`, encodes stray percent signs first. */
  decodeURIComponentSafe: (text: string | undefined, fix = 0) =>
    (text ?? '')
      .split(/(%(?:d0|d1)%..)/)
      .map((piece) => {
        try {
          return decodeURIComponent(piece);
        } catch {
          return fix ? piece.replace(/%(?!\d)/g, '%25') : piece;
        }
      })
      .join(''),
  emailRegex: /^[\w.+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,6}$/,
  hashRegex: /^#[A-Za-z0-9]+\D(?:[A-Za-z]|[A-Za-z._-]+[\w-]+)$/,

  checkNested: (map: unknown, ...keys: string[]) => {
    let level = map;
    for (const key of keys) {
      // Only own properties count, so inherited names such as "constructor" give false. The last
      // value itself may be anything, even undefined.
      if (!level || !Object.hasOwn(level, key)) return false;
      level = (level as Record<string, unknown>)[key];
    }
    return true;
  },
  isJsonString,
  /** Parses JSON, or pairs such as `name: 'value', other: "value"`. */
  jsParseToJson: (text: string): unknown => {
    if (isJsonString(text)) return JSON.parse(text);
    // The value is in the second or third group, depending on its quotes. Backslashes in it are
    // kept as written, and text without pairs gives an empty object.
    const pairs = text.matchAll(/([^,:{}\s↵][^,:{}]*?)\s*:\s*(?:'((?:\\.|[^'\\])*)'|"((?:\\.|[^"\\])*)")/g);
    return Object.fromEntries([...pairs].map(([, name, single, double]) => [name, single ?? double]));
  },
  /** The value of a field, which is then marked as shown. */
  getField: (name: string, post: LegacyPost, format?: string) => {
    const field = post.content?.form?.[name];
    // Zero, false and empty text count as missing too, and leave the field unmarked.
    if (!field?.value) return undefined;
    field.used = true;
    const helpers: Record<string, unknown> = { ...window.z };
    const helper = format && helpers[format];
    return typeof helper === 'function' ? helper(field.value) : field.value;
  },
  keyValue: (key: string, value: unknown) => ({ [key]: value }),
  getLabel: (key: string, labels: unknown) =>
    typeof labels === 'object' && labels !== null ? ((labels as Record<string, unknown>)[key] ?? '') : labels,
};
