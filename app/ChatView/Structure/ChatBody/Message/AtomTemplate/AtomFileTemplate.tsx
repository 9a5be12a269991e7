/*
 * Shows a message's file as a card with an icon, the name above the size, and a button that
 * downloads the file from its URL. The card itself doesn't react to clicks.
 */
import { faCloudArrowDown } from '@fortawesome/free-solid-svg-icons/faCloudArrowDown';
import { Glyph } from 'app/_components/Icon/Glyph';
import { downloadFile } from 'app/_helpers/downloadFile';
import type { ChatAtom } from 'app/graphql/hooks/chat';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';
import { FileIcon } from './FileIcon';

export function AtomFileTemplate({ atom }: { atom: ChatAtom }) {
  const { url, name, fileSize, fileExtension } = atom;
  // Serves as the tooltip and, followed by the file name, as the button's accessible name, so that
  // several download buttons in a chat sound different.
  const download = useTranslate({ id: 'click_to_download' });
  return (
    <StyledCard>
      <FileIcon fileExtension={fileExtension} />
      <StyledFile>
        <StyledName title={name}>{name}</StyledName>
        <StyledSize>{fileSize}</StyledSize>
      </StyledFile>
      <StyledDownload
        type="button"
        title={download}
        aria-label={`${download} ${name}`}
        onClick={() => downloadFile(url)}
      >
        <Glyph icon={faCloudArrowDown} />
      </StyledDownload>
    </StyledCard>
  );
}

/**
 * With `border-box`, the borders count toward the 100% width; otherwise the card would be 2px
 * wider than its message.
 */
const StyledCard = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  width: 100%;
  max-width: 31rem;
  margin: 0.25rem 0;
  padding: 0.5rem 0;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.25rem;
`;

/**
 * A flex item doesn't shrink below its content by default. Without `min-width: 0`, a long name
 * would push the download button aside instead of ending in an ellipsis.
 */
const StyledFile = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  min-width: 0;
`;

const StyledName = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledSize = styled(T7)`
  color: ${({ theme }) => theme.color.fadedText};
`;

const StyledDownload = styled.button`
  ${bareButton}
  flex: none;
  padding: 0.25rem 0.75rem;
  color: ${({ theme }) => theme.color.accentText};
  font-size: 1.75rem;
  ${focusRing}
`;
