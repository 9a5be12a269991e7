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

interface Options
  extends Required<
    Pick<EditorProps, 'disableEnter' | 'onEnterPress' | 'onKeyPress' | 'enableRoomImagePasteFormatter'>
  > {
  text: EditableText;
  /** Once the editing library has joined. */
  engine: Engine | null;
  getHTML: () => string;
  isImageEnabled: boolean;
  /** Takes the keys of the open suggestions. */
  handleMenuKey: (event: KeyboardEvent, enter: () => void) => boolean;
}

/** What the editor does with keys and the clipboard before the library and the browser see them. */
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
  const isOwnDrag = useRef(false);

  const onKeyDownCapture = (event: KeyboardEvent) => {
    if (disableEnter) onKeyPress(event);
    if (isComposing(event)) return event.stopPropagation();
    const takeKey = () => {
      event.preventDefault();
      event.stopPropagation();
    };
    const isSending = disableEnter && !getPhonePlatform();
    const enter = () => (isSending ? onEnterPress(event, getHTML()) : engine?.enter());
    if (handleMenuKey(event, enter) || (!disableEnter && leaveBlock(text, event.key))) takeKey();
    else if (isSending && event.key === 'Enter') {
      takeKey();
      if (event.shiftKey) (engine ?? text).insertLineBreak();
      else enter();
    }
  };

  const onPasteCapture = (event: ClipboardEvent) => {
    event.stopPropagation();
    const isCode = engine && pasteCode(event, engine);
    const isForRoom = enableRoomImagePasteFormatter && pasteRoomFiles(event);
    if (isCode || isForRoom) return;
    event.preventDefault();
    pasteContent(event.clipboardData, engine ?? text, isImageEnabled);
  };

  /** The browser moves what is dragged within the text, unless an area for files on the same page hears of it. */
  const leaveOwnDrag = (event: DragEvent) => {
    if (isOwnDrag.current) event.stopPropagation();
    return isOwnDrag.current;
  };
  const onDropCapture = (event: DragEvent) => {
    if (leaveOwnDrag(event)) return;
    event.preventDefault();
    event.stopPropagation();
    const place = document.caretRangeFromPoint(event.clientX, event.clientY);
    if (place) text.selection.select(place);
    pasteContent(event.dataTransfer, engine ?? text, isImageEnabled);
  };

  const copy = (event: ClipboardEvent) => engine && copySelection(event, engine);
  return {
    onKeyDownCapture,
    onPasteCapture,
    onCopy: copy,
    onCut: copy,
    onDragOverCapture: leaveOwnDrag,
    onDropCapture,
    onDragStart: () => {
      isOwnDrag.current = true;
    },
    onDragEnd: () => {
      isOwnDrag.current = false;
    },
  };
}
