import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import type { ClipboardEvent, KeyboardEvent } from 'react';
import type { Engine } from './engine/createEngine';
import { findDeletable } from './findDeletable';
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
  if (!engine) return {};

  const onKeyDownCapture = (event: KeyboardEvent) => {
    if (disableEnter) onKeyPress(event);
    // The key belongs to the word that is being composed.
    if (event.nativeEvent.isComposing) return;
    const takeKey = () => {
      event.preventDefault();
      event.stopPropagation();
    };
    const deletable = findDeletable(engine.selection.read(), event.key);
    if (handleMenuKey(event) || (!disableEnter && leaveBlock(engine, event.key))) takeKey();
    else if (deletable) {
      takeKey();
      engine.change(() => deletable.remove());
    } else if (disableEnter && event.key === 'Enter' && !getPhonePlatform()) {
      takeKey();
      if (event.shiftKey) engine.insertLineBreak();
      else onEnterPress(event, getHTML());
    }
  };

  const onPasteCapture = (event: ClipboardEvent) => {
    event.stopPropagation();
    const isCode = pasteCode(event, engine);
    const isForRoom = enableRoomImagePasteFormatter && pasteRoomFiles(event);
    if (!isCode && !isForRoom) pasteContent(event, engine, isImageEnabled);
  };

  const copy = (event: ClipboardEvent) => copySelection(event, engine);
  return { onKeyDownCapture, onPasteCapture, onCopy: copy, onCut: copy };
}
