/** Runs something once the picture that is being drawn is on screen. Gives what calls it off. */
export function afterPaint(run: () => void) {
  let timer: number | undefined;
  const runSoon = () => {
    timer = window.setTimeout(run);
  };
  // A page in the background draws no pictures, but is to be up to date when the member comes back to it.
  if (document.hidden) runSoon();
  const frame = document.hidden ? 0 : requestAnimationFrame(runSoon);
  return () => {
    cancelAnimationFrame(frame);
    window.clearTimeout(timer);
  };
}
