/*
 * Fades in two key hints when it is mounted, and renders nothing on phones.
 */
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';

/** Explains which keys send a message and start a new line. */
export function Instructions({ isMobile }: { isMobile: boolean }) {
  if (isMobile) return null;
  return (
    <StyledHints>
      <span>
        <b>Return</b>&nbsp;to send
      </span>
      <span>
        <b>Shift + Return</b>&nbsp;to add a new line
      </span>
    </StyledHints>
  );
}

/**
 * The media query also hides the hints in a narrow window on a computer, where `isMobile` is
 * false.
 */
const StyledHints = styled.div`
  display: flex;
  flex: none;
  gap: 1rem;
  margin-inline: auto 70px;
  white-space: nowrap;
  animation: ${fadeIn} 0.2s;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    display: none;
  }
`;
