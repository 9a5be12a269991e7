import { decodeString } from 'app/_helpers/decodeString';
import { bringIntoView } from 'app/_helpers/scrollPane';
import type { MouseEvent } from 'react';

/** Shows another place of the text that a link stands in. The router would only change the address. */
export function goToPlace(event: MouseEvent<HTMLAnchorElement>) {
  event.preventDefault();
  const { hash } = event.currentTarget;
  const name = CSS.escape(decodeString(hash.slice(1)));
  // Several texts on a page may call a place the same.
  const place = event.currentTarget.closest('.fr-view')?.querySelector(`[id="${name}"], [name="${name}"]`);
  if (place) bringIntoView(place, { toTop: true });
}
