/** Marks an iframe in its own dialog, which handles the messages of that page itself. */
export const MODAL_FRAME = { 'data-modal-frame': true };

export const isFromModalFrame = ({ source }: MessageEvent) =>
  [...document.querySelectorAll<HTMLIFrameElement>('iframe[data-modal-frame]')].some(
    ({ contentWindow }) => contentWindow === source,
  );
