import { nextTry } from './nextTry';

/** A picture that fails as often is not there. */
const TRIES = 3;

const failures = new WeakMap<HTMLImageElement, number>();

/** Asks again for pictures that got lost on the way. Whoever shows them hears only of the last failure. */
export function fetchLostPictures() {
  const tryAgain = async (event: ErrorEvent) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement)) return;
    const count = (failures.get(picture) ?? 0) + 1;
    if (count >= TRIES && navigator.onLine) return;
    event.stopPropagation();
    failures.set(picture, count);
    await nextTry(count);
    picture.setAttribute('src', picture.src);
  };
  // The event doesn't rise from the picture, so it is heard on its way there.
  document.addEventListener('error', tryAgain, true);
}
