import { decodeString } from 'app/_helpers/decodeString';
import { bringIntoView } from 'app/_helpers/scrollPane';
import type { MouseEvent } from 'react';

/** Scrolls to an anchor in the same text. The router would only change the URL. */
export function scrollToAnchor(event: MouseEvent<HTMLAnchorElement>) {
  event.preventDefault();
  const { hash } = event.currentTarget;
  const name = CSS.escape(decodeString(hash.slice(1)));
  // Several texts on a page may use the same anchor name.
  const target = event.currentTarget.closest('.fr-view')?.querySelector(`[id="${name}"], [name="${name}"]`);
  if (target) bringIntoView(target, { toTop: true });
}
