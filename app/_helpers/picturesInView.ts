/** Resolves once all images in the window have loaded or failed. */
export function picturesInView() {
  const isInView = (picture: Element) => {
    const { top, bottom } = picture.getBoundingClientRect();
    return bottom > 0 && top < window.innerHeight;
  };
  const coming = [...document.images].filter((picture) => !picture.complete && isInView(picture));
  return Promise.all(coming.map((picture) => picture.decode().catch(() => undefined)));
}
