/*
 * Offers an editable div whose text lives in the DOM, not in React state. React writes the markup
 * on mount; after that, typing, pasting and the editor handle change the element directly. Typing
 * and the handle's edits pass through change, which marks the element as touched and updates its
 * empty flag. getHTML relies on that mark to choose between modelState and the DOM.
 */
import { Loader } from 'app/_components/elements/NewLoader';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { isNative } from 'app/native/isNative';
import { escape } from 'es-toolkit';
import {
  type ClipboardEvent,
  type KeyboardEvent,
  type PointerEvent,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { type FramedControlProps, withWrapper } from '../withWrapper';
import { getMaxHeight, getMinHeight } from './editorHeights';
import { closeHTML, openHTML, sanitizeEditable } from './engine/editableHTML';
import { EMPTY_TEXT, isBlank } from './engine/isBlank';
import { keepMarksWhole } from './engine/wholeMarks';
import { putCaretBehind } from './images/putCaretBehind';
import { isComposing } from './isComposing';
import { usePasteRoomFiles } from './paste/ImagePasteFormatter';
import { pasteContent } from './paste/pasteContent';
import type { EditorProps } from './RichTextEditorProps';
import { StyledEditorContainer } from './StyledEditorContainer';
import { useReset } from './useReset';

interface EarlyTextProps extends EditorProps {
  field: RefObject<HTMLDivElement | null>;
  /** Shows that something is on its way. */
  isLoading: boolean;
  /** Hears when something begins and ends that takes several events: a click, or a word composed of several keys. */
  onBusy: (isBusy: boolean) => void;
}

/**
 * The text while the editor's code is on its way, without buttons and suggestions. One can write and send at once, and
 * the editor goes on with the words and the caret. If it never comes, nothing is lost.
 */
function EarlyText({
  field,
  isLoading,
  onBusy,
  defaultValue = '',
  modelState = defaultValue,
  onChange,
  placeholder,
  pluginConfig,
  disableEnter = false,
  onEnterPress,
  onKeyPress,
  autofocus = false,
  toolbarBottom = false,
  hideToolbar = false,
  hasMaxHeight = false,
  hasDefaultMinHeight = true,
  resetModel = false,
  enableRoomImagePasteFormatter = false,
  editorRef,
  'aria-labelledby': labelledBy,
}: EarlyTextProps & FramedControlProps) {
  // Fixed on mount, so that a new modelState doesn't make React rewrite the element and lose typed
  // text and the caret.
  const [opened] = useState(() => ({ __html: openHTML(modelState) || EMPTY_TEXT }));
  // 'end' takes the focus even if there is text, true only if there is none.
  const [takesFocus] = useState(autofocus === 'end' || (autofocus && !modelState));
  const pasteRoomFiles = usePasteRoomFiles();

  useEffect(() => {
    if (field.current) keepMarksWhole(field.current)();
  }, [field]);
  useLayoutEffect(() => {
    const element = field.current;
    if (!element || !takesFocus) return;
    element.focus({ preventScroll: true });
    // Selecting everything and collapsing the selection leaves the caret behind the last
    // character.
    document.getSelection()?.selectAllChildren(element);
    document.getSelection()?.collapseToEnd();
  }, [field, takesFocus]);

  const getHTML = () => {
    const element = field.current;
    // An untouched text is returned exactly as it came, so merely opening it doesn't alter it.
    if (!element?.dataset.touched) return modelState;
    return isBlank(element) ? '' : closeHTML(element.innerHTML);
  };
  // The action runs first, since isBlank must see its result. onChange isn't called here; only
  // input events do that.
  const change = (action: (element: HTMLElement) => void) => {
    if (!field.current) return;
    action(field.current);
    field.current.dataset.touched = 'true';
    field.current.toggleAttribute('data-empty', isBlank(field.current));
  };
  const setHTML = (html: string) =>
    change((element) => {
      element.innerHTML = openHTML(html) || EMPTY_TEXT;
    });
  // The element counts as touched afterwards, so getHTML returns an empty string even while
  // modelState holds the old text.
  const clear = () => setHTML('');
  useReset(resetModel, clear);
  useImperativeHandle(editorRef, () => ({
    getHTML,
    setHTML,
    prependHTML: (html) => {
      // Existing nodes stay in place, and with them a caret inside. An empty text is replaced
      // instead, so that EMPTY_TEXT doesn't remain behind the new one.
      if (getHTML()) change((element) => element.insertAdjacentHTML('afterbegin', openHTML(html)));
      else setHTML(html);
    },
    removeImage: (source) =>
      change((element) => {
        // image.src is the resolved address, so a relative source would match nothing. The list is
        // static, so removing images while looping skips none.
        for (const image of element.querySelectorAll('img')) if (image.src === source) image.remove();
      }),
    clear,
    focus: () => field.current?.focus(),
  }));

  const handleKeyDown = (event: KeyboardEvent) => {
    if (!disableEnter) return;
    onKeyPress?.(event);
    // Enter stays a line break with Shift and on phones, and during a composition it belongs to
    // the word being composed.
    if (event.key !== 'Enter' || event.shiftKey || isComposing(event) || getPhonePlatform()) return;
    event.preventDefault();
    onEnterPress?.(event, getHTML());
  };
  const followPointer = ({ button }: PointerEvent) => {
    // The browser keeps the end of any other click to itself when its menu opens.
    if (button !== 0) return;
    onBusy(true);
    // Passed as the listeners' options, of which its signal is read. Whichever event comes first
    // removes both listeners, so onBusy(false) runs once. They sit on the document because the
    // pointer may be released outside the text.
    const ended = new AbortController();
    const end = () => {
      ended.abort();
      onBusy(false);
    };
    document.addEventListener('pointerup', end, ended);
    document.addEventListener('pointercancel', end, ended);
  };
  const handlePaste = (event: ClipboardEvent) => {
    if (enableRoomImagePasteFormatter && pasteRoomFiles(event)) return;
    event.preventDefault();
    // A missing pluginConfig allows images; only an explicit false or the native app rules them
    // out.
    pasteContent(event.clipboardData, BROWSER, pluginConfig?.imageEnabled !== false && !isNative());
  };

  // There is no expand button here, so the heights are those of the collapsed editor.
  const situation = { isExpanded: false, isMobileDevice: getPhonePlatform() !== undefined };
  return (
    <StyledEditorContainer
      className="rich-text-editor-wrapper"
      hideToolbar={hideToolbar}
      toolbarBottom={toolbarBottom}
      minHeight={getMinHeight({ ...situation, hasDefaultMinHeight })}
      maxHeight={getMaxHeight({ ...situation, hasMaxHeight })}
    >
      <div className="jodit-workplace">
        {/* biome-ignore lint/a11y/useSemanticElements: a text field would take no formatting and no pictures */}
        <div
          ref={field}
          className="jodit-wysiwyg"
          role="textbox"
          tabIndex={0}
          aria-multiline
          aria-label={labelledBy ? undefined : placeholder}
          aria-labelledby={labelledBy}
          aria-placeholder={placeholder}
          data-empty={modelState ? undefined : ''}
          contentEditable
          // biome-ignore lint/security/noDangerouslySetInnerHtml: it has passed the sanitiser
          dangerouslySetInnerHTML={opened}
          onInput={() => {
            // The browser has already changed the text, so only the marks are set. This must
            // precede getHTML, which would otherwise still return modelState.
            change(() => undefined);
            onChange?.(getHTML());
          }}
          onCompositionStart={() => onBusy(true)}
          onCompositionEnd={() => onBusy(false)}
          onPointerDown={followPointer}
          onClick={({ target }) => putCaretBehind(target)}
          onKeyDown={handleKeyDown}
          onPaste={handlePaste}
        />
      </div>
      {!hideToolbar && (
        <div className="toolbar-place">{isLoading && <Loader size={30} isRelative noPadding />}</div>
      )}
    </StyledEditorContainer>
  );
}

export default withWrapper(EarlyText);

/**
 * execCommand replaces the selection, keeps the browser's undo working and fires an input event,
 * through which onChange hears of the paste.
 */
const insertHTML = (markup: string) =>
  void document.execCommand('insertHTML', false, sanitizeEditable(markup));
const BROWSER = {
  paste: insertHTML,
  // Unescaped, a quote in a source would end the attribute early.
  insertImages: (sources: string[]) =>
    insertHTML(sources.map((source) => `<img src="${escape(source)}" alt="">`).join('')),
};
