/*
 * Builds the editor around one editable element that React doesn't render: it comes from
 * `useText`, a layout effect puts it into the host, and the hooks for keys, suggestions and the
 * code view share it. The toolbar and the code view are loaded separately. Once the tools are
 * ready, they hand over the engine through `onReady`; until then the hooks work with `null`.
 * Changes go out through `useText`, at the latest when the focus leaves a part of the container.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { type FramedControlProps, withWrapper } from 'app/_components/FormElements/withWrapper';
import { useIsPainted } from 'app/_helpers/hooks/useIsPainted';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { preloadable } from 'app/_helpers/preloadable';
import { isNative } from 'app/native/isNative';
import { useNativeContext } from 'app/native/NativeContext';
import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';
import styled from 'app/theme/styled';
import {
  memo,
  Suspense,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useAutoComplete } from './autocomplete/useAutoComplete';
import { ExpandIcon } from './ExpandIcon';
import { getMaxHeight, getMinHeight } from './editorHeights';
import type { Engine } from './engine/createEngine';
import type { EditorProps } from './RichTextEditorProps';
import { StyledEditorContainer } from './StyledEditorContainer';
import { useCodeView } from './useCodeView';
import { useReset } from './useReset';
import { useText } from './useText';
import { useTextHandlers } from './useTextHandlers';

const CodeView = preloadable(() => import('./CodeView'));
const EditorTools = preloadable(() => import('./EditorTools'));

/**
 * One shared function, so that an omitted callback keeps its identity from render to render.
 */
const doNothing = () => undefined;

/**
 * The rich-text editor. Typing, pasting and sending work at once; the editing library takes over when it has loaded.
 */
export const RichTextEditor = memo(withWrapper(Editor));

/**
 * `modelState` falls back to `defaultValue` only if it is `undefined`. An empty string counts as a
 * text and wins.
 */
function Editor({
  defaultValue = '',
  modelState = defaultValue,
  onChange = doNothing,
  placeholder = 'type your message...',
  pluginConfig = {},
  searchMembers,
  searchHashtags,
  onMentionSelect = doNothing,
  onHashtagSelect = doNothing,
  disableEnter = false,
  onEnterPress = doNothing,
  onKeyPress = doNothing,
  onImageInsert = doNothing,
  onImageRemove = doNothing,
  autofocus = false,
  toolbarBottom = false,
  hideToolbar = false,
  hasMaxHeight = false,
  hasDefaultMinHeight = true,
  resetModel = false,
  enableRoomImagePasteFormatter = false,
  customSettings,
  isLoading = false,
  choices,
  editorRef,
  'aria-labelledby': labelledBy,
}: EditorProps & FramedControlProps) {
  const { emojiEnabled = true, imageEnabled = true } = pluginConfig;
  // In the native app the image tools are off, even if the caller enables them.
  const isImageEnabled = imageEnabled && !isNative();
  const isMobileDevice = getPhonePlatform() !== undefined;
  const { adjustStatusBarOverlay } = useNativeContext();
  const host = useRef<HTMLDivElement>(null);
  const [isExpanded, setExpanded] = useState(false);

  const [engine, setEngine] = useState<Engine | null>(null);
  const { text, code, getHTML, flush, clear, reportSoon } = useText({
    html: modelState,
    onChange,
    onImageRemove,
  });
  const isPainted = useIsPainted();
  // Requests the tools right after mounting, while `isPainted` or `isLoading` may still hold back
  // their rendering.
  useEffect(EditorTools.preload, []);

  // Decided once, at mount. For the text `<p>Hi</p>`, `true` gives no focus but "end" does.
  const [takesFocus] = useState(autofocus === 'end' || (autofocus && !modelState));
  // Runs before the browser paints, so the text is there in the first frame. Appending the element
  // a second time would move it, which drops its focus.
  useLayoutEffect(() => {
    // React repeats this when it shows a hidden page again.
    if (text.element.parentNode) return;
    host.current?.append(text.element);
    if (takesFocus) text.element.focus({ preventScroll: true });
  }, [text, takesFocus]);

  useReset(resetModel, clear);

  // Set by hand, because React doesn't render this element. A label wins; without one, the
  // placeholder also serves as the accessible name.
  useEffect(() => {
    text.element.setAttribute('aria-placeholder', placeholder);
    if (labelledBy) text.element.setAttribute('aria-labelledby', labelledBy);
    else text.element.setAttribute('aria-label', placeholder);
  }, [text, placeholder, labelledBy]);

  // Later keys win, so this `getHTML`, `clear` and `focus` replace members of `text` with the same
  // names.
  useImperativeHandle(editorRef, () => ({ ...text, getHTML, clear, focus: () => text.element.focus() }), [
    text,
    getHTML,
    clear,
  ]);

  // The key handler goes on to `useTextHandlers`, so that an Enter meant for the menu doesn't send
  // the message.
  const { menu, handleKeyDown: handleMenuKey } = useAutoComplete({
    engine,
    searchMembers,
    searchHashtags,
    onMentionSelect,
    onHashtagSelect,
  });

  const textHandlers = useTextHandlers({
    text,
    engine,
    getHTML,
    isImageEnabled,
    handleMenuKey,
    disableEnter,
    onEnterPress,
    onKeyPress,
    enableRoomImagePasteFormatter,
  });

  // `openedCode` is null while the text is shown. An empty string still means an open code view,
  // so the checks below compare with null.
  const { openedCode, toggleCodeView } = useCodeView({ text, code, getHTML });

  const heights = {
    minHeight: getMinHeight({ isExpanded, isMobileDevice, hasDefaultMinHeight }),
    // biome-ignore lint/correctness/useExhaustiveDependencies: reads the window's height when the editor changes, not on each resize
    maxHeight: useMemo(
      () => getMaxHeight({ isExpanded, isMobileDevice, hasMaxHeight }),
      [isExpanded, hasMaxHeight],
    ),
  };
  const toolbarPlaceholder = !hideToolbar && (
    <div className="toolbar-place">{isLoading && <Loader size={30} isRelative noPadding />}</div>
  );
  // React's `onBlur` bubbles, so `flush` also runs when the focus only moves from the text to a
  // toolbar button. The code view hides the text's host instead of unmounting it: the layout
  // effect wouldn't run again for a new host, which would stay empty.
  return (
    <StyledEditorContainer
      className="rich-text-editor-wrapper"
      hideToolbar={hideToolbar}
      toolbarBottom={toolbarBottom}
      onBlur={flush}
      {...heights}
    >
      <StyledText
        ref={host}
        className="text-scroller"
        hidden={openedCode !== null}
        {...MEMBER_TEXT}
        onClick={adjustStatusBarOverlay}
        {...textHandlers}
      />
      {openedCode !== null && (
        <ErrorBoundary>
          <Suspense>
            <CodeView
              html={openedCode}
              onChange={(changed) => {
                // Stored first, so that the report finds the new HTML.
                code.current = changed;
                reportSoon();
              }}
            />
          </Suspense>
        </ErrorBoundary>
      )}
      {/* Outside the text, so that the text stays if the editing library can't be loaded. */}
      <ErrorBoundary>
        <Suspense fallback={toolbarPlaceholder}>
          {isPainted && !isLoading ? (
            <EditorTools
              text={text}
              engine={engine}
              onReady={setEngine}
              onImageInsert={(images) => {
                adjustStatusBarOverlay();
                onImageInsert(images);
              }}
              hideToolbar={hideToolbar}
              settings={customSettings}
              emojiEnabled={emojiEnabled}
              imageEnabled={isImageEnabled}
              isCodeView={openedCode !== null}
              onToggleCodeView={toggleCodeView}
              choices={choices}
              menu={menu}
            />
          ) : (
            toolbarPlaceholder
          )}
        </Suspense>
      </ErrorBoundary>
      {toolbarBottom && <ExpandIcon isExpanded={isExpanded} onClick={() => setExpanded(!isExpanded)} />}
    </StyledEditorContainer>
  );
}

const StyledText = styled.div`
  position: relative;
  overflow-y: auto;
`;
