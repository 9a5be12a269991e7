/** What marks on letters don't cover: letters of their own that members type without. */
const LETTERS: Record<string, string> = {
  ł: 'l',
  ø: 'o',
  đ: 'd',
  ð: 'd',
  þ: 'th',
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ı: 'i',
};

/** A text in lower case and without accents, as members type it when they look for something. */
export function fold(text: string) {
  return text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[łøđðþßæœı]/g, (letter) => LETTERS[letter] ?? letter);
}

export function wordsIn(text: string) {
  return fold(text).match(/[\p{L}\p{N}]+/gu) ?? [];
}
