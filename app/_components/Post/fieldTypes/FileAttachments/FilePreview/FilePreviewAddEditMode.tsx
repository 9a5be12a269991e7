/*
 * Shows the card of one file in the post editor, from the upload to the finished attachment. As
 * long as the item has a file but no saved record, UploadProgress is mounted, which uploads the
 * file and hands over the record through onFileUploaded. The parent has to put that record into
 * fileItem for the card to move on. Edits also go out through the FileActions callbacks, with the
 * item's id. While processing is set, a remove button replaces the options menu, and the caption
 * isn't shown.
 */
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons/faEllipsisVertical';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import type { Attachment, FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { formatByteSize } from 'app/_helpers/formatByteSize';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type ChangeEvent, memo, useState } from 'react';
import { getMimeType } from './getMimeType';
import { getPoster } from './getPoster';
import { ImagePreview } from './ImagePreview';
import { getFileLook } from './mimeToIconMap';
import { OptionsBar } from './OptionsBar';
import { readFileProps } from './readFileProps';
import {
  StyledCaption,
  StyledCard,
  StyledFileIcon,
  StyledName,
  StyledNameRow,
  StyledNames,
  StyledSize,
} from './styledComponents';
import { UploadProgress } from './UploadProgress';
import { usePreviewUrl } from './usePreviewUrl';
import { VideoPreview } from './VideoPreview';

type Id = FileItem['id'];

/**
 * Each callback takes the id, so a parent can share the same functions between all cards. If it
 * also keeps them stable, memo skips the cards whose props haven't changed.
 */
export interface FileActions {
  onRemove: (id: Id) => void;
  onMoveUp: (id: Id) => void;
  onMoveDown: (id: Id) => void;
  onMakeCover: (event: ChangeEvent<HTMLInputElement>, id: Id) => void;
  /**
   * Gets only the properties that changed, such as { note: 'Hi' }, so the receiver must merge them
   * into the item.
   */
  onChange: (id: Id, changes: Partial<Pick<FileItem, 'note' | 'thumbnailUrl' | 'required'>>) => void;
  /**
   * The id is the item's current one, not that of the new record, so the receiver can still find
   * the item by it.
   */
  onFileUploaded: (id: Id, changes: { saved: Attachment }) => void;
}

interface FilePreviewAddEditModeProps extends FileActions {
  fileItem: FileItem;
  isFirst: boolean;
  isLast: boolean;
  /**
   * Marks the preview and sets the cover switch. For a file of kind 'none' the switch is left out.
   */
  isCover?: boolean;
  /** Whether the author can require readers to view the file. */
  allowRequirements?: boolean;
  /** The placeholder of the caption. */
  placeholder?: string;
}

/** A file of a post that is being written: the upload progress, then its caption and options. */
export const FilePreviewAddEditMode = memo(function FilePreviewAddEditMode({
  fileItem,
  isFirst,
  isLast,
  isCover = false,
  allowRequirements = false,
  placeholder,
  ...actions
}: FilePreviewAddEditModeProps) {
  const { id, file, saved, processing } = fileItem;
  const [areOptionsOpen, setOptionsOpen] = useState(false);
  // Looked up even if a placeholder is given, because hooks must run on every render.
  const defaultPlaceholder = useTranslate({ id: 'add_a_caption' });
  // Once there is a saved record, the hook gets undefined and the server's URL is used instead.
  // Until then, an image is already shown from the local URL, whereas a video gets its player only
  // when it is saved.
  const localUrl = usePreviewUrl(saved ? undefined : file);
  const src = saved?.url ?? localUrl;
  const name = saved?.name ?? file?.name;
  const mimeType = getMimeType(fileItem);
  const { icon, kind } = getFileLook(mimeType);
  // An empty placeholder also falls back to the default. The text is part of the input's
  // accessible name too: 'Describe' gives 'Describe: photo.jpg'.
  const caption = placeholder || defaultPlaceholder;
  // The caption and options are siblings of the drag-handle element, so pointer events in the
  // input don't bubble through it. An emptied note is '' and isn't replaced by the saved one,
  // since ?? passes over only null and undefined.
  return (
    <StyledCard>
      <div className="drag-handle">
        {kind === 'image' && src && <ImagePreview src={src} isCover={isCover} />}
        {kind === 'video' && saved && (
          <VideoPreview
            src={saved.url}
            type={mimeType}
            attachmentId={saved.id}
            typeSpecificProps={readFileProps(saved)}
            thumbnails={readFileProps(saved).thumbnails}
            selectedThumbnail={fileItem.thumbnailUrl || getPoster(fileItem)}
            onThumbnailChange={(thumbnailUrl) => actions.onChange(id, { thumbnailUrl })}
            isCover={isCover}
            isEditMode
          />
        )}
        <StyledNameRow>
          <StyledFileIcon icon={icon} />
          <StyledNames>
            <StyledName title={name}>{name}</StyledName>
            <StyledSize>{saved?.size ?? (file && formatByteSize(file.size))}</StyledSize>
          </StyledNames>
          {processing ? (
            <Icon icon={faTrash} label="Remove" onClick={onFirstClick(() => actions.onRemove(id))} />
          ) : (
            <Icon
              icon={faEllipsisVertical}
              label={areOptionsOpen ? 'Close options' : 'Options'}
              onClick={() => setOptionsOpen(!areOptionsOpen)}
            />
          )}
        </StyledNameRow>
        {file && !saved && (
          <UploadProgress
            file={file}
            onFileUploaded={(record) => actions.onFileUploaded(id, { saved: record })}
            onCancel={() => actions.onRemove(id)}
          />
        )}
      </div>
      {!processing && (
        <>
          <StyledCaption>
            <Input
              defaultValue={fileItem.note ?? saved?.note ?? ''}
              placeholder={caption}
              aria-label={`${caption}: ${name}`}
              onChange={(event) => actions.onChange(id, { note: event.target.value })}
            />
          </StyledCaption>
          <OptionsBar
            isOpen={areOptionsOpen}
            isFirst={isFirst}
            isLast={isLast}
            isRequired={allowRequirements ? Boolean(fileItem.required ?? saved?.required) : undefined}
            isCover={kind === 'none' ? undefined : isCover}
            onRequire={(event) => actions.onChange(id, { required: event.target.checked })}
            onMakeCover={(event) => actions.onMakeCover(event, id)}
            onMoveUp={() => actions.onMoveUp(id)}
            onMoveDown={() => actions.onMoveDown(id)}
            onRemove={() => actions.onRemove(id)}
          />
        </>
      )}
    </StyledCard>
  );
});
