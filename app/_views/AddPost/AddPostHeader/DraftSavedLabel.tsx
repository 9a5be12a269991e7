/*
 * Shows a check mark and a short confirmation whose opacity falls to zero over five seconds.
 */
import { keyframes } from '@emotion/react';
import { faCircleCheck } from '@fortawesome/free-solid-svg-icons/faCircleCheck';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import { StatusItem } from './StatusItem';

/** Confirms that the draft is saved, then fades out. */
export function DraftSavedLabel() {
  const { accentText } = useTheme().color;
  return (
    <StyledFading>
      <StatusItem icon={faCircleCheck} color={accentText}>
        Draft Saved!
      </StatusItem>
    </StyledFading>
  );
}

const fadeOut = keyframes`
  to {
    opacity: 0;
  }
`;

/**
 * With forwards, the final opacity remains after the animation; without it, the label would
 * reappear. The element stays mounted.
 */
const StyledFading = styled.span`
  animation: ${fadeOut} 5s ease-in forwards;
`;
