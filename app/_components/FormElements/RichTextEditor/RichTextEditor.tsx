import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { isNative } from 'app/native/isNative';
import { useNativeContext } from 'app/native/NativeContext';
import styled from 'app/theme/styled';
import {
  type ClipboardEvent,
  type KeyboardEvent,
  lazy,
  memo,
  type Ref,
  Suspense,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type FieldFrameProps, type FramedControlProps, withWrapper } from '../withWrapper';
import { useAutoComplete } from './autocomplete/useAutoComplete';
import type { EditorHandle } from './EditorHandle';
import { ExpandIcon } from './ExpandIcon';
import { getMaxHeight, getMinHeight } from './editorHeights';
import { findDeletable } from './findDeletable';
import { getToolbarButtons, type PluginConfig, readEditorSettings } from './getEditorConfig';
import { ImageMenu } from './images/ImageMenu';
import { leaveBlock } from './leaveBlock';
import { pasteCode } from './paste/CodePasteFormatter';
import { usePasteRoomFiles } from './paste/ImagePasteFormatter';
import { copySelection, pasteContent } from './paste/pasteContent';
import { StyledEditorContainer } from './StyledEditorContainer';
import { Toolbar } from './toolbar/Toolbar';
import { useEditorSize } from './useEditorSize';
import { useEngine } from './useEngine';

const CodeView = lazy(() => import('./CodeView'));

interface EditorProps {
  /** The stored text to start with; later changes of the property are not taken. */
  defaultValue?: string;
  /** Wins over `defaultValue`. */
  modelState?: string;
  onChange?: (html: string) => void;
  placeholder?: string;
  pluginConfig?: PluginConfig;
  /** Only members of this room are suggested. */
  roomId?: number | null;
  onMentionSelect?: (member: SearchEntity) => void;
  onHashtagSelect?: (hashtag: SearchEntity) => void;
  /** Suggests neither members nor hashtags. */
  disableAutocomplete?: boolean;
  /** Enter calls `onEnterPress`; Shift and Enter begin a new line. Phones keep their Enter. */
  disableEnter?: boolean;
  onEnterPress?: (event: KeyboardEvent, html: string) => void;
  /** Hears every key, only with `disableEnter`. */
  onKeyPress?: (event: KeyboardEvent) => void;
  onImageInsert?: (images: HTMLImageElement[]) => void;
  /** Gets the address of an image that the member has deleted. */
  onImageRemove?: (source: string) => void;
  /** Takes the focus when there is no text yet. */
  autofocus?: boolean;
  toolbarBottom?: boolean;
  hideToolbar?: boolean;
  hasMaxHeight?: boolean;
  hasDefaultMinHeight?: boolean;
  /** Empties the text whenever it changes to something true, such as the number of texts sent. */
  resetModel?: boolean | number;
  /** Pasted files go to the chat room. */
  enableRoomImagePasteFormatter?: boolean;
  /** The tenant's toolbars, as the server has them. */
  customSettings?: unknown;
  editorRef?: Ref<EditorHandle>;
}

export type RichTextEditorProps = EditorProps & FieldFrameProps;

const doNothing = () => undefined;

function RichTextEditor({
  defaultValue = '',
  modelState,
  onChange = doNothing,
  placeholder = 'type your message...',
  pluginConfig = {},
  roomId,
  onMentionSelect = doNothing,
  onHashtagSelect = doNothing,
  disableAutocomplete = false,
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
  editorRef,
  'aria-labelledby': labelledBy,
}: EditorProps & FramedControlProps) {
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
    autofocus,
    onChange,
    onImageInsert: (images) => {
      adjustStatusBarOverlay();
      onImageInsert(images);
    },
    onImageRemove,
  });

  useEffect(() => {
    if (resetModel) clear();
  }, [resetModel, clear]);

  useEffect(() => {
    engine?.element.setAttribute('aria-placeholder', placeholder);
    if (labelledBy) engine?.element.setAttribute('aria-labelledby', labelledBy);
  }, [engine, placeholder, labelledBy]);

  useImperativeHandle(
    editorRef,
    () => ({
      getHTML,
      setHTML: (html) => engine?.setHTML(html),
      clear,
      focus: () => engine?.element.focus(),
    }),
    [engine, getHTML, clear],
  );

  const { triggerMenu, handleKeyDown: handleMenuKey } = useAutoComplete({
    engine,
    disableAutoComplete: disableAutocomplete,
    onMentionSelect,
    onHashtagSelect,
    roomId,
  });

  const handleKeyDown = (event: KeyboardEvent) => {
    if (!engine) return;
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
    } else if (disableEnter && event.key === 'Enter' && !isMobileDevice) {
      takeKey();
      if (event.shiftKey) engine.insertLineBreak();
      else onEnterPress(event, getHTML());
    }
  };

  const pasteRoomFiles = usePasteRoomFiles();
  const handlePaste = (event: ClipboardEvent) => {
    if (!engine) return;
    // Before the library's own handlers.
    event.stopPropagation();
    const isCode = pasteCode(event, engine);
    const isForRoom = enableRoomImagePasteFormatter && pasteRoomFiles(event);
    if (!isCode && !isForRoom) pasteContent(event, engine, isImageEnabled);
  };

  const toolbars = useMemo(
    () =>
      getToolbarButtons({ emojiEnabled, imageEnabled: isImageEnabled }, readEditorSettings(customSettings)),
    [emojiEnabled, isImageEnabled, customSettings],
  );

  const [openedCode, setOpenedCode] = useState<string | null>(null);
  const toggleCodeView = () => {
    if (openedCode === null) return setOpenedCode(getHTML());
    if (code.current !== null) engine?.setHTML(getHTML());
    code.current = null;
    setOpenedCode(null);
  };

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
        onClick={adjustStatusBarOverlay}
        onKeyDownCapture={handleKeyDown}
        onPasteCapture={handlePaste}
        onCopy={(event) => engine && copySelection(event, engine)}
        onCut={(event) => engine && copySelection(event, engine)}
      />
      {engine && openedCode !== null && (
        <Suspense>
          <CodeView
            html={openedCode}
            onChange={(changed) => {
              code.current = changed;
              tellSoon(engine);
            }}
          />
        </Suspense>
      )}
      {engine && size && !hideToolbar && (
        <Toolbar
          layout={toolbars[size]}
          engine={engine}
          isCodeView={openedCode !== null}
          onToggleCodeView={toggleCodeView}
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
