import { ZFrameAction } from './ZFrameAction';

/**
 * Who sends a message: "plugin" is a page that an administrator has set up, in an iframe or in a window that the app
 * has opened. "text" is a page embedded in a member's text, or opened by an embedded page. Messages of any other
 * window are ignored.
 */
type Sender = 'plugin' | 'text';

/**
 * Which senders may request which action. A page embedded in a text reports its size to the iframe that shows it, not
 * here.
 */
const ALLOWED_SENDERS: Record<ZFrameAction, readonly Sender[]> = {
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

/** The action that a message requests, if its sender may request it. */
export function readAction({ source, data }: MessageEvent): ZFrameAction | undefined {
  const action = (data as { action?: unknown } | null)?.action;
  if (!isAction(action) || !source || !('parent' in source)) return undefined;
  const sender = findSender(source);
  return sender && ALLOWED_SENDERS[action].includes(sender) ? action : undefined;
}

const isAction = (action: unknown): action is ZFrameAction =>
  typeof action === 'string' && Object.hasOwn(ALLOWED_SENDERS, action);

/** Marks the element that shows a member's text. */
export const MEMBER_TEXT = { 'data-member-text': true };

export const isInMemberText = (element: Element) => element.closest('[data-member-text]') !== null;

function findSender(source: Window): Sender | undefined {
  const frame = findFrame(source);
  if (frame) return isFromMember(frame) ? 'text' : 'plugin';
  if (source.opener === window) return 'plugin';
  return source.opener && findFrame(source.opener as Window) ? 'text' : undefined;
}

/** The iframe of this page that contains a window, at any depth. */
function findFrame(source: Window) {
  let frame: Window | null = source;
  // An iframe that was removed from the page has no parent.
  while (frame && frame.parent !== window) frame = frame.parent === frame ? null : frame.parent;
  return frame === window ? null : frame;
}

function isFromMember(frame: Window) {
  const elements = document.querySelectorAll<HTMLIFrameElement | HTMLObjectElement>('iframe, object');
  const element = Array.from(elements).find(({ contentWindow }) => contentWindow === frame);
  // Embedded pages in other elements than iframes don't expose their window. Only texts contain them.
  return !element || isInMemberText(element);
}
