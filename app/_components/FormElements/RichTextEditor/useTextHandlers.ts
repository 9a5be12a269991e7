/*
 * Builds the event props for the editable element. The capture handlers see an event before
 * handlers further inside, and stop it once they have dealt with it. Paste and foreign drops end
 * in the same `insert`, which works on the engine, or on the plain text while the engine is null.
 * A drag that began in the editor is left to the browser.
 */
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { type ClipboardEvent, type DragEvent, type KeyboardEvent, useRef } from 'react';
import type { Engine } from './engine/createEngine';
import type { EditableText } from './engine/createText';
import { isComposing } from './isComposing';
import { leaveBlock } from './leaveBlock';
import { pasteCode } from './paste/CodePasteFormatter';
import { copySelection } from './paste/copySelection';
import { usePasteRoomFiles } from './paste/ImagePasteFormatter';
import { pasteContent } from './paste/pasteContent';
import type { EditorProps } from './RichTextEditorProps';
import { useInsertFiles } from './useInsertFiles';

interface Options
  extends Required<
    Pick<EditorProps, 'disableEnter' | 'onEnterPress' | 'onKeyPress' | 'enableRoomImagePasteFormatter'>
  > {
  text: EditableText;
  /** Null until the editing library has loaded. */
  engine: Engine | null;
  getHTML: () => string;
  isImageEnabled: boolean;
  /** Handles key presses for the suggestion menu. */
  handleMenuKey: (event: KeyboardEvent, enter: () => void) => boolean;
}

/** Handles key presses, paste and drop before the editing library and the browser. */
export function useTextHandlers({
  text,
  engine,
  getHTML,
  isImageEnabled,
  handleMenuKey,
  disableEnter,
  onEnterPress,
  onKeyPress,
  enableRoomImagePasteFormatter,
}: Options) {
  const pasteRoomFiles = usePasteRoomFiles();
  const insertFiles = useInsertFiles(isImageEnabled);
  // Set at drag start and cleared at drag end. The browser fires `dragend` after `drop`, so the
  // flag still holds while the drop is handled. It is a ref because nothing rendered depends on
  // it.
  const isOwnDrag = useRef(false);

  const insert = (data: DataTransfer) => {
    // Text of nothing but spaces counts as none: an image with ' ' goes to `insertFiles`, an image
    // with 'Total' goes to `pasteContent`.
    const files = Array.from(data.files);
    // Office programs also put an image of the copied text into the clipboard.
    if (files.length > 0 && !data.getData('text/plain').trim()) void insertFiles(files, engine ?? text);
    else pasteContent(data, engine ?? text, isImageEnabled);
  };

  const onKeyDownCapture = (event: KeyboardEvent) => {
    // Comes before the composition check, so the owner also hears of keys pressed while composing.
    if (disableEnter) onKeyPress(event);
    // Enter may only confirm a composition here. The event is stopped but its default is kept, so
    // the browser can finish composing.
    if (isComposing(event)) return event.stopPropagation();
    const captureKey = () => {
      event.preventDefault();
      event.stopPropagation();
    };
    // On phones Enter doesn't send, even with `disableEnter`.
    const isSending = disableEnter && !getPhonePlatform();
    // Passed to the menu handler as well, so that it can trigger the same action as the Enter key.
    // Without an engine and without sending, it does nothing.
    const enter = () => (isSending ? onEnterPress(event, getHTML()) : engine?.enter());
    // The menu has the first say. Once it takes the key, `leaveBlock` isn't called, so one key
    // press can't have both effects.
    if (handleMenuKey(event, enter) || (!disableEnter && leaveBlock(text, event.key))) captureKey();
    else if (isSending && event.key === 'Enter') {
      captureKey();
      // While Enter sends, Shift+Enter is the way to start a new line.
      if (event.shiftKey) (engine ?? text).insertLineBreak();
      else enter();
    }
  };

  const onPasteCapture = (event: ClipboardEvent) => {
    event.stopPropagation();
    const isCode = engine && pasteCode(event, engine);
    const isForRoom = enableRoomImagePasteFormatter && pasteRoomFiles(event);
    // A paste that a formatter has taken ends here, before the general insertion would add the
    // content again.
    if (isCode || isForRoom) return;
    event.preventDefault();
    insert(event.clipboardData);
  };

  /**
   * Lets the browser move text within the editor. Otherwise a drop area for files on the same page would take the
   * event.
   */
  const allowOwnDrag = (event: DragEvent) => {
    if (isOwnDrag.current) event.stopPropagation();
    return isOwnDrag.current;
  };
  const onDropCapture = (event: DragEvent) => {
    if (allowOwnDrag(event)) return;
    event.preventDefault();
    event.stopPropagation();
    const caret = document.caretRangeFromPoint(event.clientX, event.clientY);
    // The selection moves to the drop point before the insertion. If the browser finds no caret
    // position there, the selection stays as it was.
    if (caret) text.selection.select(caret);
    insert(event.dataTransfer);
  };

  // Until the engine exists, the browser's own copy and cut apply.
  const copy = (event: ClipboardEvent) => engine && copySelection(event, engine);
  return {
    onKeyDownCapture,
    onPasteCapture,
    onCopy: copy,
    onCut: copy,
    onDragOverCapture: allowOwnDrag,
    onDropCapture,
    onDragStart: () => {
      isOwnDrag.current = true;
    },
    onDragEnd: () => {
      isOwnDrag.current = false;
    },
  };
}
