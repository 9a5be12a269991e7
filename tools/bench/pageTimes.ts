/** Two frames of a 60 Hz screen, in milliseconds. */
export const TWO_FRAMES = 34;

/** Runs in the page: scrolls the element's container up at the speed of a flick, and returns the time of each frame. */
export async function timeFrames(element: Element) {
  let panel: Element | null = element;
  while (panel && !/auto|scroll/.test(getComputedStyle(panel).overflowY)) panel = panel.parentElement;
  const frames: number[] = [];
  let last = await new Promise(requestAnimationFrame);
  while (frames.length < 100) {
    panel?.scrollBy(0, -50);
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
  }
  return frames;
}

/** Runs in the page: records the longest time for which it is blocked. */
export function watchForPauses() {
  const seen = { longest: 0 };
  Object.assign(window, { seen });
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) seen.longest = Math.max(seen.longest, duration);
  }).observe({ type: 'longtask' });
}
