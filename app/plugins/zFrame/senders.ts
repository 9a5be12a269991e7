import { ZFrameAction } from './ZFrameAction';

/**
 * Who speaks to the app: a page that an administrator has set up, in a frame or in a window that the app has opened,
 * or one that came with a member's text or was opened by a framed page. Every other window is a stranger.
 */
type Sender = 'plugin' | 'text';

/** What each may ask for. Its size, a text's own page tells the frame that shows it. */
const MAY_ASK: Record<ZFrameAction, readonly Sender[]> = {
  [ZFrameAction.openModalPost]: ['plugin', 'text'],
  [ZFrameAction.headerUpdate]: ['plugin'],
  [ZFrameAction.changeUrl]: ['plugin'],
  [ZFrameAction.changeHash]: ['plugin'],
  [ZFrameAction.heightChange]: ['plugin'],
  [ZFrameAction.getDeviceInfo]: ['plugin'],
  [ZFrameAction.inAppBrowserOpen]: ['plugin'],
  [ZFrameAction.openSystemFile]: ['plugin'],
  [ZFrameAction.sendPrivateMessage]: ['plugin'],
  [ZFrameAction.triggerTrainingComplete]: ['plugin'],
};

/** The action that a message asks for, where its sender may ask for it. */
export function readAction({ source, data }: MessageEvent): ZFrameAction | undefined {
  const action = (data as { action?: unknown } | null)?.action;
  if (!isAction(action) || !source || !('parent' in source)) return undefined;
  const sender = findSender(source);
  return sender && MAY_ASK[action].includes(sender) ? action : undefined;
}

const isAction = (action: unknown): action is ZFrameAction =>
  typeof action === 'string' && Object.hasOwn(MAY_ASK, action);

/** Marks the element that shows a member's text. */
export const MEMBER_TEXT = { 'data-member-text': true };

export const isInMemberText = (element: Element) => element.closest('[data-member-text]') !== null;

function findSender(source: Window): Sender | undefined {
  const frame = findFrame(source);
  if (frame) return isFromMember(frame) ? 'text' : 'plugin';
  if (source.opener === window) return 'plugin';
  return source.opener && findFrame(source.opener as Window) ? 'text' : undefined;
}

/** The frame of this page in which a window stands, however deep. */
function findFrame(source: Window) {
  let frame: Window | null = source;
  // A frame that has left the page has no parent.
  while (frame && frame.parent !== window) frame = frame.parent === frame ? null : frame.parent;
  return frame === window ? null : frame;
}

function isFromMember(frame: Window) {
  const elements = document.querySelectorAll<HTMLIFrameElement | HTMLObjectElement>('iframe, object');
  const element = Array.from(elements).find(({ contentWindow }) => contentWindow === frame);
  // Only texts embed pages by other elements, which don't tell their window.
  return !element || isInMemberText(element);
}
