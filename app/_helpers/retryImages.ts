import { backoff } from './retry';

/** After this many failures the image is considered missing. */
const TRIES = 3;

const failures = new WeakMap<HTMLImageElement, number>();

/**
 * Retries images that failed to load, and hides the browser's broken-image icon in the meantime. `onError` handlers
 * only receive the last failure.
 */
export function retryImages() {
  const tryAgain = async (event: ErrorEvent) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement)) return;
    const count = (failures.get(picture) ?? 0) + 1;
    const show = () => void picture.style.removeProperty('visibility');
    if (count >= TRIES && navigator.onLine) return show();
    event.stopPropagation();
    failures.set(picture, count);
    // Editable content must not change.
    if (!picture.isContentEditable) {
      picture.style.visibility = 'hidden';
      picture.addEventListener('load', show, { once: true });
    }
    await backoff(count);
    picture.setAttribute('src', picture.getAttribute('src') ?? '');
  };
  // Listens in the capture phase, since `error` events of images don't bubble.
  document.addEventListener('error', tryAgain, true);
}
