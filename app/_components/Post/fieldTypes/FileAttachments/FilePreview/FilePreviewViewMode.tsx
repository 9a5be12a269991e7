import { css } from '@emotion/react';
import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons/faArrowUpRightFromSquare';
import { faChartSimple } from '@fortawesome/free-solid-svg-icons/faChartSimple';
import { faDownload } from '@fortawesome/free-solid-svg-icons/faDownload';
import { Icon } from 'app/_components/Icon';
import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { getMainDomain } from 'app/_helpers/auth';
import { openExternalLink } from 'app/native/openExternalLink';
import styled from 'app/theme/styled';
import { T6, T7, TContent } from 'app/theme/typography';
import { memo, useState } from 'react';
import { EmbedCode } from './EmbedCode';
import { getMimeType } from './getMimeType';
import { getPoster } from './getPoster';
import { ImagePreview } from './ImagePreview';
import { getFileLook } from './mimeToIconMap';
import { PdfPreviewButton } from './PdfPreviewButton';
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
import { useRequiredHighlight } from './useRequiredHighlight';
import { VideoPreview } from './VideoPreview';

export interface FileDisplay {
  showDownload?: boolean;
  /** Shows the server's statistics of who watched a video. */
  showViewReport?: boolean;
  /** Shows code to embed the file in another page. */
  showEmbed?: boolean;
  disclaimer?: string;
}

/** A file in a published post. */
export const FilePreviewViewMode = memo(function FilePreviewViewMode({
  fileItem,
  showDownload = true,
  showViewReport = false,
  showEmbed = false,
  disclaimer = '',
}: FileDisplay & { fileItem: FileItem }) {
  const { saved } = fileItem;
  const [isEmbedOpen, setEmbedOpen] = useState(false);
  const { card, isHighlighted } = useRequiredHighlight(Boolean(saved?.required));
  if (!saved) return null;
  const { id, url, name, size, note, extension, inline, required } = saved;
  const props = readFileProps(saved);
  const mimeType = getMimeType(fileItem);
  const { icon, kind } = getFileLook(mimeType);
  const pdfUrl = props.pdfPreviewUrl || (extension === 'pdf' && url);
  const downloadId = `file-preview-download-button${mimeType.startsWith('image') ? '-image' : ''}`;
  return (
    <StyledOuterBox ref={card} isHighlighted={isHighlighted}>
      <StyledCard>
        {kind === 'image' && (
          <ImagePreview
            src={url}
            width={Number(props.width) || undefined}
            height={Number(props.height) || undefined}
          />
        )}
        {kind === 'video' && (
          <VideoPreview
            src={url}
            type={mimeType}
            attachmentId={id}
            typeSpecificProps={props}
            selectedThumbnail={getPoster(fileItem)}
          />
        )}
        <StyledNameRow>
          <StyledFileIcon icon={icon} />
          <StyledNames>
            {inline && <T7>(Inline attachment)</T7>}
            {kind === 'none' && <StyledName title={name}>{name}</StyledName>}
            <StyledSize>{size}</StyledSize>
          </StyledNames>
          {kind === 'none' && pdfUrl && <PdfPreviewButton url={pdfUrl} />}
          {showEmbed && (
            <Icon icon={faArrowUpRightFromSquare} label="Embed" onClick={() => setEmbedOpen(!isEmbedOpen)} />
          )}
          {showViewReport && kind === 'video' && (
            <ShowHideWrapper id="file-preview-show-video-stats">
              <Icon
                icon={faChartSimple}
                label="Who watched it"
                onClick={() => openExternalLink(`${getMainDomain()}/csv_of_analytics/0/videos/${id}`)}
              />
            </ShowHideWrapper>
          )}
          {showDownload && (
            <ShowHideWrapper id={downloadId}>
              <Icon icon={faDownload} label="Download" onClick={() => openExternalLink(url)} />
            </ShowHideWrapper>
          )}
        </StyledNameRow>
        {note && (
          <StyledCaption>
            <TContent>{note}</TContent>
          </StyledCaption>
        )}
      </StyledCard>
      {required && <StyledRequired>required *</StyledRequired>}
      {disclaimer && <StyledDisclaimer>{disclaimer}</StyledDisclaimer>}
      {isEmbedOpen && <EmbedCode id={id} />}
    </StyledOuterBox>
  );
});

const StyledOuterBox = styled('div', { shouldForwardProp: (name) => name !== 'isHighlighted' })<{
  isHighlighted: boolean;
}>`
  margin-bottom: 0.5rem;
  border-radius: 0.375rem;
  ${({ theme, isHighlighted }) => css`
    background-color: ${isHighlighted ? theme.color.primary : 'transparent'};
    transition: ${isHighlighted ? 'none' : 'background-color 3s ease'};
  `}
`;

const StyledRequired = styled(T6)`
  display: block;
  color: ${({ theme }) => theme.color.accentText};
  text-align: end;
`;

const StyledDisclaimer = styled(T6)`
  display: block;
  padding: 0.5rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    background: ${theme.color.neutral[100]};
    color: ${theme.color.neutral[600]};
  `}
`;
