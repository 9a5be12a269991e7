import { nextTry } from './nextTry';

/** A picture that fails as often is not there. */
const TRIES = 3;

const failures = new WeakMap<HTMLImageElement, number>();

/**
 * Asks again for pictures that got lost on the way; meanwhile nobody sees the browser's sign for a broken one. Whoever
 * shows them hears only of the last failure.
 */
export function fetchLostPictures() {
  const tryAgain = async (event: ErrorEvent) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement)) return;
    const count = (failures.get(picture) ?? 0) + 1;
    const show = () => void picture.style.removeProperty('visibility');
    if (count >= TRIES && navigator.onLine) return show();
    event.stopPropagation();
    failures.set(picture, count);
    // A text that is being written stays as it is, to the letter.
    if (!picture.isContentEditable) {
      picture.style.visibility = 'hidden';
      picture.addEventListener('load', show, { once: true });
    }
    await nextTry(count);
    picture.setAttribute('src', picture.getAttribute('src') ?? '');
  };
  // The event doesn't rise from the picture, so it is heard on its way there.
  document.addEventListener('error', tryAgain, true);
}
