import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { type ClipboardEvent, type DragEvent, type KeyboardEvent, useRef } from 'react';
import type { Engine } from './engine/createEngine';
import { isComposing } from './isComposing';
import { leaveBlock } from './leaveBlock';
import { pasteCode } from './paste/CodePasteFormatter';
import { usePasteRoomFiles } from './paste/ImagePasteFormatter';
import { copySelection, pasteContent } from './paste/pasteContent';
import type { EditorProps } from './RichTextEditorProps';

interface Options
  extends Required<
    Pick<EditorProps, 'disableEnter' | 'onEnterPress' | 'onKeyPress' | 'enableRoomImagePasteFormatter'>
  > {
  engine: Engine | null;
  getHTML: () => string;
  isImageEnabled: boolean;
  /** Takes the keys of the open suggestions. */
  handleMenuKey: (event: KeyboardEvent) => boolean;
}

/** What the editor does with keys and the clipboard before the library and the browser see them. */
export function useTextHandlers({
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
  if (!engine) return {};

  const onKeyDownCapture = (event: KeyboardEvent) => {
    if (disableEnter) onKeyPress(event);
    if (isComposing(event)) return event.stopPropagation();
    const takeKey = () => {
      event.preventDefault();
      event.stopPropagation();
    };
    if (handleMenuKey(event) || (!disableEnter && leaveBlock(engine, event.key))) takeKey();
    else if (disableEnter && event.key === 'Enter' && !getPhonePlatform()) {
      takeKey();
      if (event.shiftKey) engine.insertLineBreak();
      else onEnterPress(event, getHTML());
    }
  };

  const onPasteCapture = (event: ClipboardEvent) => {
    event.stopPropagation();
    const isCode = pasteCode(event, engine);
    const isForRoom = enableRoomImagePasteFormatter && pasteRoomFiles(event);
    if (isCode || isForRoom) return;
    event.preventDefault();
    pasteContent(event.clipboardData, engine, isImageEnabled);
  };

  const onDropCapture = (event: DragEvent) => {
    // What is moved within the text stays as it is.
    if (isOwnDrag.current) return;
    event.preventDefault();
    event.stopPropagation();
    const place = document.caretRangeFromPoint(event.clientX, event.clientY);
    if (place) engine.selection.select(place);
    pasteContent(event.dataTransfer, engine, isImageEnabled);
  };

  const copy = (event: ClipboardEvent) => copySelection(event, engine);
  return {
    onKeyDownCapture,
    onPasteCapture,
    onCopy: copy,
    onCut: copy,
    onDropCapture,
    onDragStart: () => {
      isOwnDrag.current = true;
    },
    onDragEnd: () => {
      isOwnDrag.current = false;
    },
  };
}
