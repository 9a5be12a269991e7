/** Marks the page in a dialog of its own, which listens to that page itself. */
export const MODAL_FRAME = { 'data-modal-frame': true };

export const isFromModalFrame = ({ source }: MessageEvent) =>
  [...document.querySelectorAll<HTMLIFrameElement>('iframe[data-modal-frame]')].some(
    ({ contentWindow }) => contentWindow === source,
  );
