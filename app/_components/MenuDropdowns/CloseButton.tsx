/*
 * Draws a cross in the top corner at the inline end, and a click on it calls `onClose` without the
 * click event or a reason.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';

/** The close button in a menu's corner. */
export function CloseButton({ onClose }: { onClose: () => void }) {
  return <StyledCross icon={faXmark} label="Close" onClick={() => onClose()} />;
}

const StyledCross = styled(Icon)`
  position: absolute;
  inset-inline-end: 0;
  top: 0;
  z-index: 11;
`;
