import { isInMemberText } from 'app/plugins/zFrame/senders';
import { useEffect } from 'react';

const PATIENCE = { focusSteals: 3, within: 1000 };

const FIELDS = 'input, textarea, [contenteditable=true]';

/**
 * Browsers let an embedded page take the focus at any time, and with it everything that the member types. If a page
 * in a text takes the focus from a field, the field gets it back. A page that keeps doing so is removed until the
 * member leaves the field.
 */
export function useTypingGuard() {
  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };

    // The ways in which members move into an embedded page themselves: the Tab key, touch, or the pointer.
    let isTabbing = false;
    let pointer = { screenX: 0, screenY: 0, pointerType: '', target: null as EventTarget | null };
    const notePointer = ({ screenX, screenY, pointerType, target }: PointerEvent) => {
      // A page that appears under a resting pointer was not clicked.
      if (screenX === pointer.screenX && screenY === pointer.screenY) return;
      pointer = { screenX, screenY, pointerType, target };
    };
    window.addEventListener('keydown', ({ key }) => (isTabbing = key === 'Tab'), options);
    window.addEventListener('focusin', () => (isTabbing = false), options);
    for (const name of ['pointerover', 'pointermove', 'pointerdown'] as const)
      window.addEventListener(name, notePointer, options);

    let left: EventTarget | null = null;
    const noteLeaving = ({ target }: FocusEvent) => {
      left = target;
      // Focus changes after this moment have another cause.
      window.setTimeout(() => (left = null));
    };
    window.addEventListener('focusout', noteLeaving, options);

    let focusSteals = 0;
    const guard = () => {
      const [field, frame] = [left, document.activeElement];
      if (!(field instanceof HTMLElement && field.matches(FIELDS))) return;
      if (!(frame instanceof HTMLIFrameElement && isInMemberText(frame))) return;
      if (isTabbing || pointer.pointerType === 'touch' || pointer.target === frame) return;
      focusSteals += 1;
      window.setTimeout(() => (focusSteals -= 1), PATIENCE.within);
      if (focusSteals >= PATIENCE.focusSteals) hideUntilLeft(field, frame);
      window.setTimeout(() => field.focus());
    };
    window.addEventListener('blur', guard, { signal: listening.signal });
    return () => listening.abort();
  }, []);
}

function hideUntilLeft(field: HTMLElement, frame: HTMLIFrameElement) {
  const { src } = frame;
  // Unlike a change of `src`, this adds no history entry that Back would undo.
  const show = (url: string) => frame.contentWindow?.location.replace(url);
  show('about:blank');
  field.addEventListener('focusout', () => show(src), { once: true });
}
