import { find } from 'linkifyjs';
import { signsOut } from './Link/signsOut';

/**
 * Returns the first URL in a word. A bare domain such as "example.com" counts only with a path, since a missing space
 * between two sentences ("done.So") looks the same.
 */
export function findLink(word: string) {
  // A quick check first, since the full one is slow and almost no word contains a URL. Without the "^", it would take
  // minutes for a long run of dots.
  if (!/:\/\/|www\.|^[^.]*\..*\w\/\w/is.test(word)) return undefined;
  return find(word, 'url', { defaultProtocol: 'https' }).find(
    ({ value, href }) => /^(\w+:\/\/|www\.)|\w\/\w/i.test(value) && !signsOut(href),
  );
}
