import type { FieldFrameProps } from 'app/_components/FormElements/withWrapper';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import type { KeyboardEvent, Ref } from 'react';
import type { SuggestionSearches } from './autocomplete/SuggestionSearches';
import type { EditorHandle } from './EditorHandle';
import type { PluginConfig } from './getEditorConfig';
import type { PopupChoices } from './toolbar/Command';

export interface EditorProps extends SuggestionSearches {
  /** The initial text. Later changes have no effect. */
  defaultValue?: string;
  /** Takes precedence over `defaultValue`. */
  modelState?: string;
  onChange?: (html: string) => void;
  placeholder?: string;
  pluginConfig?: PluginConfig;
  onMentionSelect?: (member: SearchEntity) => void;
  onHashtagSelect?: (hashtag: SearchEntity) => void;
  /** Makes Enter call `onEnterPress`, and Shift+Enter start a new line. Phones keep the normal Enter. */
  disableEnter?: boolean;
  onEnterPress?: (event: KeyboardEvent, html: string) => void;
  /** Called for every key press, but only with `disableEnter`. */
  onKeyPress?: (event: KeyboardEvent) => void;
  onImageInsert?: (images: HTMLImageElement[]) => void;
  /** Called with the URL of an image that the member has removed. */
  onImageRemove?: (source: string) => void;
  /** Focuses an empty editor when it mounts. "end" also focuses one with text, with the caret at its end. */
  autofocus?: boolean | 'end';
  toolbarBottom?: boolean;
  hideToolbar?: boolean;
  hasMaxHeight?: boolean;
  hasDefaultMinHeight?: boolean;
  /** Clears the text whenever this changes to a truthy value, such as the number of sent messages. */
  resetModel?: boolean | number;
  /** Offers to send pasted files to the chat room instead of inserting them. */
  enableRoomImagePasteFormatter?: boolean;
  /** The tenant's toolbars, as the server sends them. */
  customSettings?: unknown;
  /** Whether `customSettings` are still loading. */
  isLoading?: boolean;
  /** Font sizes and text colors for this editor only. */
  choices?: PopupChoices;
  editorRef?: Ref<EditorHandle>;
}

export type RichTextEditorProps = EditorProps & FieldFrameProps;
