/** Runs something once the picture that is being drawn is on screen. Gives what calls it off. */
export function afterPaint(run: () => void) {
  let timer: number | undefined;
  const frame = requestAnimationFrame(() => {
    timer = window.setTimeout(run);
  });
  return () => {
    cancelAnimationFrame(frame);
    window.clearTimeout(timer);
  };
}
