/*
 * Shows a notice whose picture and text form one large button, beside a separate close button. A
 * click on the notice navigates to the target and then clears the toasts on display, while a swipe
 * clears them without navigating. The sender-specific toasts build on it and supply just the
 * content and the path.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Icon } from 'app/_components/Icon';
import { useSwipeUp } from 'app/_helpers/hooks/useSwipeUp';
import { goToNotice } from 'app/_helpers/router/goTo';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { type SnackbarKey, useSnackbar } from 'notistack';
import type { ReactNode } from 'react';
import { StyledContainer } from './StyledContainer';

interface NoticeToastProps {
  id: SnackbarKey;
  /** The sender's picture or an icon. */
  picture?: ReactNode;
  title?: string;
  text?: string;
  /** The path that a click opens. */
  target: string;
}

/** A notification that opens a page. Opening it or swiping it up also closes the other ones. */
export function NoticeToast({ id, picture, title, text, target }: NoticeToastProps) {
  const { closeSnackbar } = useSnackbar();
  // Without a key, closeSnackbar closes all toasts that the queue is showing. The close button
  // below passes its id for that reason, so that the others stay.
  const swipe = useSwipeUp(() => closeSnackbar());
  const open = () => {
    goToNotice(target);
    closeSnackbar();
  };
  // The swipe handlers sit on an outer element, so a swipe can begin anywhere on the box, the
  // close button included.
  return (
    <div {...swipe}>
      <StyledContainer width="22rem" role="status">
        <StyledNotice type="button" onClick={open}>
          {picture}
          <StyledColumn>
            <T5>{title}</T5>
            <T6>{text}</T6>
          </StyledColumn>
        </StyledNotice>
        <Icon icon={faXmark} label="Close" onClick={() => closeSnackbar(id)} />
      </StyledContainer>
    </div>
  );
}

const StyledNotice = styled.button`
  ${bareButton}
  display: flex;
  flex: 1;
  align-items: center;
  min-width: 0;
  border-radius: 0.375rem;
  text-align: start;
  ${innerFocusRing}
`;

/**
 * A span, because HTML doesn't allow a div inside a button.
 */
const StyledColumn = styled.span`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  min-width: 0;
  margin-inline-start: 0.5rem;
  overflow-wrap: anywhere;
`;
