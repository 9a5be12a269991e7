import { find } from 'linkifyjs';
import { signsOut } from './Link/signsOut';

/**
 * The first web address in a word. A bare name such as "example.com" counts only with a path behind it, or every
 * sentence that lacks its space ("done.So") would hold one.
 */
export function findLink(word: string) {
  // Looking closely is slow, and nearly every word is none. Without "^", a long run of dots would take minutes.
  if (!/:\/\/|www\.|^[^.]*\..*\w\/\w/is.test(word)) return undefined;
  return find(word, 'url', { defaultProtocol: 'https' }).find(
    ({ value, href }) => /^(\w+:\/\/|www\.)|\w\/\w/i.test(value) && !signsOut(href),
  );
}
