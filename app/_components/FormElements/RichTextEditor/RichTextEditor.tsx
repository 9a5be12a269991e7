import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { preloadable } from 'app/_helpers/preloadable';
import { isNative } from 'app/native/isNative';
import { useNativeContext } from 'app/native/NativeContext';
import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';
import styled from 'app/theme/styled';
import { memo, Suspense, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type FramedControlProps, withWrapper } from '../withWrapper';
import { useAutoComplete } from './autocomplete/useAutoComplete';
import { ExpandIcon } from './ExpandIcon';
import { getMaxHeight, getMinHeight } from './editorHeights';
import { getToolbarButtons, readEditorSettings } from './getEditorConfig';
import { ImageMenu } from './images/ImageMenu';
import type { EditorProps } from './RichTextEditorProps';
import { StyledEditorContainer } from './StyledEditorContainer';
import { Toolbar } from './toolbar/Toolbar';
import { useCodeView } from './useCodeView';
import { useEditorSize } from './useEditorSize';
import { useEngine } from './useEngine';
import { useReset } from './useReset';
import { useTextHandlers } from './useTextHandlers';

const CodeView = preloadable(() => import('./CodeView'));

const doNothing = () => undefined;

/** How the editor goes on with what was written while it loaded. */
type HandOver = Pick<Parameters<typeof useEngine>[0], 'early' | 'onReady'>;

function RichTextEditor({
  defaultValue = '',
  modelState,
  onChange = doNothing,
  placeholder = '',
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
  toolbarBottom = false,
  hideToolbar = false,
  hasMaxHeight = false,
  hasDefaultMinHeight = true,
  resetModel = false,
  enableRoomImagePasteFormatter = false,
  customSettings,
  choices,
  editorRef,
  early,
  onReady,
  'aria-labelledby': labelledBy,
}: EditorProps & HandOver & FramedControlProps) {
  const { emojiEnabled = true, imageEnabled = true } = pluginConfig;
  const isImageEnabled = imageEnabled && !isNative();
  const isMobileDevice = getPhonePlatform() !== undefined;
  const { adjustStatusBarOverlay } = useNativeContext();
  const host = useRef<HTMLDivElement>(null);
  const [isExpanded, setExpanded] = useState(false);
  const { container, size } = useEditorSize();

  const { engine, code, getHTML, flush, clear, tellSoon } = useEngine({
    host,
    html: modelState ?? defaultValue,
    early,
    onReady,
    onChange,
    onImageInsert: (images) => {
      adjustStatusBarOverlay();
      onImageInsert(images);
    },
    onImageRemove,
  });

  useReset(resetModel, clear);

  useEffect(() => {
    engine?.element.setAttribute('aria-placeholder', placeholder);
    if (labelledBy) engine?.element.setAttribute('aria-labelledby', labelledBy);
    else engine?.element.setAttribute('aria-label', placeholder);
  }, [engine, placeholder, labelledBy]);

  useImperativeHandle(
    editorRef,
    () => ({
      getHTML,
      setHTML: (html) => engine?.setHTML(html),
      prependHTML: (html) => engine?.prependHTML(html),
      removeImage: (source) => engine?.removeImage(source),
      clear,
      focus: () => engine?.element.focus(),
    }),
    [engine, getHTML, clear],
  );

  const { triggerMenu, handleKeyDown: handleMenuKey } = useAutoComplete({
    engine,
    searchMembers,
    searchHashtags,
    onMentionSelect,
    onHashtagSelect,
  });

  const textHandlers = useTextHandlers({
    engine,
    getHTML,
    isImageEnabled,
    handleMenuKey,
    disableEnter,
    onEnterPress,
    onKeyPress,
    enableRoomImagePasteFormatter,
  });

  const toolbars = useMemo(
    () =>
      getToolbarButtons({ emojiEnabled, imageEnabled: isImageEnabled }, readEditorSettings(customSettings)),
    [emojiEnabled, isImageEnabled, customSettings],
  );

  const { openedCode, toggleCodeView } = useCodeView({ engine, code, getHTML });

  const heights = {
    minHeight: getMinHeight({ isExpanded, isMobileDevice, hasDefaultMinHeight }),
    // biome-ignore lint/correctness/useExhaustiveDependencies: the window's height counts when the editor changes, not while it is resized
    maxHeight: useMemo(
      () => getMaxHeight({ isExpanded, isMobileDevice, hasMaxHeight }),
      [isExpanded, hasMaxHeight],
    ),
  };
  return (
    <StyledEditorContainer
      ref={container}
      className="rich-text-editor-wrapper"
      hideToolbar={hideToolbar}
      toolbarBottom={toolbarBottom}
      onBlur={flush}
      {...heights}
    >
      <StyledText
        ref={host}
        hidden={openedCode !== null}
        {...MEMBER_TEXT}
        onClick={adjustStatusBarOverlay}
        {...textHandlers}
      />
      {engine && openedCode !== null && (
        <ErrorBoundary>
          <Suspense>
            <CodeView
              html={openedCode}
              onChange={(changed) => {
                code.current = changed;
                tellSoon(engine);
              }}
            />
          </Suspense>
        </ErrorBoundary>
      )}
      {engine && size && !hideToolbar && (
        <Toolbar
          layout={toolbars[size]}
          engine={engine}
          isCodeView={openedCode !== null}
          onToggleCodeView={toggleCodeView}
          choices={choices}
        />
      )}
      {toolbarBottom && <ExpandIcon isExpanded={isExpanded} onClick={() => setExpanded(!isExpanded)} />}
      {triggerMenu}
      {engine && <ImageMenu engine={engine} />}
    </StyledEditorContainer>
  );
}

export default memo(withWrapper(RichTextEditor));

const StyledText = styled.div`
  min-width: 0;
`;
