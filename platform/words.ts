/** Letters that Unicode doesn't decompose into a base letter and an accent, with what members type instead. */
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

/** Converts a text to lower case without accents, for searching. */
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
