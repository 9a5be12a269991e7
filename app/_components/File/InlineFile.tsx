/*
 * Shows the name and formatted size of a file in one bordered row, with a spinner at its end
 * during an upload. It keeps no state, so the caller decides when the spinner shows.
 */
import { faFile } from '@fortawesome/free-solid-svg-icons/faFile';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Glyph } from 'app/_components/Icon/Glyph';
import { formatByteSize } from 'app/_helpers/formatByteSize';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';

interface InlineFileProps {
  file: { name: string; size: number };
  uploading?: boolean;
}

/** A file in a single row. */
export function InlineFile({ file, uploading = false }: InlineFileProps) {
  return (
    <StyledFile>
      <StyledIcon icon={faFile} />
      <StyledName>{file.name}</StyledName>
      <StyledSize>{formatByteSize(file.size)}</StyledSize>
      {uploading && <StyledIcon icon={faSpinner} spin />}
    </StyledFile>
  );
}

/**
 * The maximum width is 1rem short of the container, and the auto margins split that into 0.5rem on
 * either side.
 */
const StyledFile = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 100%;
  max-width: calc(100% - 1rem);
  height: 2.5rem;
  margin: 0 auto;
  padding: 0 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.accentText};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledIcon = styled(Glyph)`
  font-size: 1.5rem;
  color: ${({ theme }) => theme.color.accentText};
`;

/**
 * Cuts a long name off with an ellipsis, so that the row keeps its single line.
 */
const StyledName = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/**
 * Takes up the leftover width, which pushes the spinner to the far end.
 */
const StyledSize = styled(T7)`
  flex: 1;
  white-space: nowrap;
`;
