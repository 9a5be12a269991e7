/** Runs a function after the next paint. Returns a function that cancels it. */
export function afterPaint(run: () => void) {
  let timer: number | undefined;
  const runSoon = () => {
    timer = window.setTimeout(run);
  };
  // A background tab never paints, but has to be up to date when the member returns to it.
  if (document.hidden) runSoon();
  const frame = document.hidden ? 0 : requestAnimationFrame(runSoon);
  return () => {
    cancelAnimationFrame(frame);
    window.clearTimeout(timer);
  };
}
