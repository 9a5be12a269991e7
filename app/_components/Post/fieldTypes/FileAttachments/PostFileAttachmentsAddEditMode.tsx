import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { usePitchwellPlugin } from 'app/plugins/Pitchwell/usePitchwellPlugin';
import {
  FileAttachmentsAddEditMode,
  type FileAttachmentsAddEditModeProps,
} from './FileAttachmentsAddEditMode';
import { usePostCoverContext } from './PostCoverContext';

type Props = Omit<FileAttachmentsAddEditModeProps, 'isCover' | 'handleOnMakeCover' | 'placeholder'>;

/** A file editor in a post, in which an image can be selected as the cover. */
export function PostFileAttachmentsAddEditMode(props: Props) {
  const cover = usePostCoverContext();
  const { isPitchwellPluginActive } = usePitchwellPlugin();
  const header = useTranslate({ id: 'add_a_header' });
  return (
    <FileAttachmentsAddEditMode {...props} {...cover} placeholder={isPitchwellPluginActive ? header : ''} />
  );
}
