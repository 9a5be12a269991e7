/*
 * Draws a sheet glyph with the file extension on top; a null, undefined or empty extension leaves
 * the sheet blank.
 */
import { faFile } from '@fortawesome/free-solid-svg-icons/faFile';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';

/** An icon of a sheet, labeled with the file extension. */
export function FileIcon({ fileExtension }: { fileExtension?: string | null }) {
  return (
    <StyledSheet aria-hidden>
      <Glyph icon={faFile} />
      {fileExtension && <StyledExtension>{fileExtension}</StyledExtension>}
    </StyledSheet>
  );
}

const StyledSheet = styled.div`
  position: relative;
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 3.625rem;
  color: ${({ theme }) => theme.color.accentText};
  font-size: 3rem;
`;

/**
 * Has no `left` or `right`, so the centering of the flex parent still decides its horizontal
 * place. Extensions wider than 2rem are cut off.
 */
const StyledExtension = styled.span`
  position: absolute;
  top: 55%;
  overflow: hidden;
  max-width: 2rem;
  color: ${({ theme }) => theme.color.white};
  font-weight: bold;
  font-size: 0.5rem;
  line-height: 0.75rem;
`;
