/*
 * Lists the saved files of a post, without drafts and, until the reader ticks the checkbox,
 * without inline attachments. The display settings aren't used here but go unchanged to each
 * preview, which applies its own defaults to those left undefined.
 */
import { faPaperclip } from '@fortawesome/free-solid-svg-icons/faPaperclip';
import { Checkbox } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useState } from 'react';
import type { FileItem } from './FileItem';
import { FilePreviewViewMode } from './FilePreview';
import type { FileDisplay } from './FilePreview/FilePreviewViewMode';

interface FileAttachmentsViewModeProps extends FileDisplay {
  fileItems?: readonly FileItem[];
  /** Shows the number of files above the list. */
  showTopSummary?: boolean;
}

const NO_FILES: readonly FileItem[] = [];

/** A read-only list of saved files. */
export function FileAttachmentsViewMode({
  fileItems = NO_FILES,
  showTopSummary = false,
  ...display
}: FileAttachmentsViewModeProps) {
  const [showsInline, setShowsInline] = useState(false);
  // Given three saved files, one a draft and one inline, this keeps 1 and, once the box is ticked,
  // 2. Drafts stay hidden either way, as do items that have no saved record yet. The summary
  // counts this filtered list, not fileItems.
  const shown = fileItems.filter(({ saved }) => saved && !saved.draft && (showsInline || !saved.inline));
  const noun = shown.length === 1 ? 'Attachment' : 'Attachments';
  return (
    <>
      {showTopSummary && shown.length > 0 && (
        <StyledSummary as="h3">
          <Icon icon={faPaperclip} />
          {`${shown.length} ${noun} ${showsInline ? '(including inline)' : ''}`}
        </StyledSummary>
      )}
      {fileItems.some(({ saved }) => saved?.inline) && (
        <Checkbox
          inlineLabel
          padded
          label="Show inline attachments"
          onChange={(_event, checked) => setShowsInline(checked)}
        />
      )}
      {shown.map((item) => (
        <FilePreviewViewMode key={item.id} fileItem={item} {...display} />
      ))}
    </>
  );
}

const StyledSummary = styled(T4)`
  display: flex;
  align-items: center;
  margin: 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
