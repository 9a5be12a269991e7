import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import type { KeyboardEvent, Ref } from 'react';
import type { FieldFrameProps } from '../withWrapper';
import type { SuggestionSearches } from './autocomplete/SuggestionSearches';
import type { EditorHandle } from './EditorHandle';
import type { PluginConfig } from './getEditorConfig';
import type { PopupChoices } from './toolbar/Command';

export interface EditorProps extends SuggestionSearches {
  /** The stored text to start with; later changes of the property are not taken. */
  defaultValue?: string;
  /** Wins over `defaultValue`. */
  modelState?: string;
  onChange?: (html: string) => void;
  placeholder?: string;
  pluginConfig?: PluginConfig;
  onMentionSelect?: (member: SearchEntity) => void;
  onHashtagSelect?: (hashtag: SearchEntity) => void;
  /** Enter calls `onEnterPress`; Shift and Enter begin a new line. Phones keep their Enter. */
  disableEnter?: boolean;
  onEnterPress?: (event: KeyboardEvent, html: string) => void;
  /** Hears every key, only with `disableEnter`. */
  onKeyPress?: (event: KeyboardEvent) => void;
  onImageInsert?: (images: HTMLImageElement[]) => void;
  /** Gets the address of an image that the member has deleted. */
  onImageRemove?: (source: string) => void;
  /** Takes the focus when there is no text yet, or with `end` in any case, behind the text. */
  autofocus?: boolean | 'end';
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
  /** They are still on their way. */
  isLoading?: boolean;
  /** Font sizes and text colours of this editor's own. */
  choices?: PopupChoices;
  editorRef?: Ref<EditorHandle>;
}

export type RichTextEditorProps = EditorProps & FieldFrameProps;
