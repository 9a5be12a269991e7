/** How long after a click its timers go on, in milliseconds. */
const LONGEST = 1000;
const STEP = 100;

/** How many are still to come. */
let timers = 0;
const waiting = new Set<() => void>();

function goOn() {
  timers -= 1;
  for (const resolve of waiting) resolve();
  waiting.clear();
}

function setTimers() {
  for (let delay = STEP; delay <= LONGEST; delay += STEP) {
    timers += 1;
    window.setTimeout(goOn, delay);
  }
}

/** Begins what `withinClick` needs; answers what ends it. */
export function followClicks() {
  document.addEventListener('click', setTimers, true);
  return () => document.removeEventListener('click', setTimers, true);
}

/**
 * Settles where a window can be opened, though the server had to be asked since the click. Safari lets only a click open
 * one, and counts as its parts the timers that it has set, for a second.
 */
export const withinClick = () =>
  new Promise<void>((resolve) => {
    if (timers > 0) waiting.add(resolve);
    else resolve();
  });
