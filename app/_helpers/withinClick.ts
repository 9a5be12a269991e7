/** How long timers of a click count as part of it in Safari, in milliseconds. */
const LONGEST = 1000;
const STEP = 100;

/** How many of these timers are still pending. */
let timers = 0;
const waiting = new Set<() => void>();

function handleTimer() {
  timers -= 1;
  for (const resolve of waiting) resolve();
  waiting.clear();
}

function setTimers() {
  for (let delay = STEP; delay <= LONGEST; delay += STEP) {
    timers += 1;
    window.setTimeout(handleTimer, delay);
  }
}

/** Sets up `withinClick`. Returns a function that stops it. */
export function followClicks() {
  document.addEventListener('click', setTimers, true);
  return () => document.removeEventListener('click', setTimers, true);
}

/**
 * Resolves at a moment when a window can be opened, even after a request to the server. Safari allows this only in a
 * click handler and in timers that it has set, for one second.
 */
export const withinClick = () =>
  new Promise<void>((resolve) => {
    if (timers > 0) waiting.add(resolve);
    else resolve();
  });
