/*
 * Renders one message in the shared toast box, with an icon before it and a close button that
 * removes just the toast with the given key. The variant decides the colours, the icon and how
 * screen readers announce the text.
 */
import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Icon } from 'app/_components/Icon/Icon';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type SnackbarKey, useSnackbar } from 'notistack';
import type { ReactNode } from 'react';
import { StyledContainer, ToastVariant } from './StyledContainer';

interface DefaultToastProps {
  id: SnackbarKey;
  text: ReactNode;
  variant?: ToastVariant;
}

/** A short message with a close button. */
export function DefaultToast({ id, text, variant = ToastVariant.default }: DefaultToastProps) {
  const { closeSnackbar } = useSnackbar();
  // An alert interrupts a screen reader, whereas a status waits for a pause.
  const isError = variant === ToastVariant.error;
  return (
    <StyledContainer variant={variant} role={isError ? 'alert' : 'status'}>
      <StyledMessage>
        <Icon icon={isError ? faCircleExclamation : faCircleInfo} />
        <StyledText>{text}</StyledText>
      </StyledMessage>
      <Icon icon={faXmark} label="Close" onClick={() => closeSnackbar(id)} />
    </StyledContainer>
  );
}

/**
 * Without the zero minimum, a flex item doesn't shrink below its content, and a long word could
 * push the close button out of the box.
 */
const StyledMessage = styled.div`
  display: flex;
  align-items: center;
  min-width: 0;
`;

/**
 * Line breaks in the message are kept, and words too long for a line are broken.
 */
const StyledText = styled(T6)`
  padding: 0.5rem 0;
  white-space: pre-line;
  overflow-wrap: anywhere;
`;
