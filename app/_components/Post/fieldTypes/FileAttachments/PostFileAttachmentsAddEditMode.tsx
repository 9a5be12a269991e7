import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { usePitchwellPlugin } from 'app/plugins/Pitchwell/usePitchwellPlugin';
import {
  FileAttachmentsAddEditMode,
  type FileAttachmentsAddEditModeProps,
} from './FileAttachmentsAddEditMode';
import { usePostCoverContext } from './PostCoverContext';

type Props = Omit<FileAttachmentsAddEditModeProps, 'isCover' | 'handleOnMakeCover' | 'placeholder'>;

/** An attachment editor in a post, whose files can be its cover. */
export function PostFileAttachmentsAddEditMode(props: Props) {
  const cover = usePostCoverContext();
  const { isPitchwellPluginActive } = usePitchwellPlugin();
  const header = useTranslate({ id: 'add_a_header' });
  return (
    <FileAttachmentsAddEditMode {...props} {...cover} placeholder={isPitchwellPluginActive ? header : ''} />
  );
}
