/*
 * Shows the document at the given URL in a bordered frame sized to the window.
 */
import styled from 'app/theme/styled';

/** An attached PDF in the browser's viewer. */
export function PdfPreviewModalBody({ url }: { url: string }) {
  return <StyledFrame src={url} title="PDF" />;
}

export default PdfPreviewModalBody;

/**
 * The border counts towards the width, so a frame limited to 100% doesn't overflow its container.
 */
const StyledFrame = styled.iframe`
  display: block;
  box-sizing: border-box;
  width: 80vw;
  max-width: 100%;
  height: 85vh;
  border: 2px solid ${({ theme }) => theme.color.neutral[300]};
  border-radius: 6px;
`;
