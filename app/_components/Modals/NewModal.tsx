import 'app/theme/kitTheme';
import { css } from '@emotion/react';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import Fade from '@mui/material/Fade';
import KitModal from '@mui/material/Modal';
import Slide from '@mui/material/Slide';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { absorbSecondClick } from 'app/theme/absorbSecondClick';
import { contrastOutline } from 'app/theme/contrastOutline';
import { useDarkMode } from 'app/theme/DarkModeContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { type MouseEvent, type ReactNode, useId } from 'react';
import { type FrameProps, ModalTransition } from './useModal';

interface ModalProps extends FrameProps {
  handleClose: () => void;
  /** How many dialogs are below. Each one is placed a little lower than the previous one. */
  depth: number;
  /** The parent element. Defaults to the body. */
  container?: Element | null;
  /** Ignores the Escape key. */
  keepOnEscape?: boolean;
  children: ReactNode;
}

/** The dialog box: backdrop, title, close button and content. */
export function Modal({
  handleClose,
  depth,
  container,
  keepOnEscape = false,
  children,
  title,
  permanent = false,
  fullScreen = false,
  transition = ModalTransition.fade,
  secondary = false,
  noPadding = false,
  width,
  hideCloseButton = false,
}: ModalProps) {
  const { isMobile } = useMobileDesktopMedia();
  const [isDark] = useDarkMode() ?? [false];
  // Without a title, the content is the dialog's accessible name.
  const nameId = useId();
  const contentId = title && !fullScreen ? undefined : nameId;
  const isSliding = transition === ModalTransition.slide || (isMobile && fullScreen);
  const isClosable = !permanent && !hideCloseButton;
  const content = fullScreen ? (
    <StyledSurface id={contentId}>{children}</StyledSurface>
  ) : (
    <StyledBox
      id={contentId}
      look={{ isDark, secondary, noPadding, width, isBelowIcon: isClosable && !title }}
    >
      {isClosable && (
        <StyledCloseButton type="button" aria-label="Close" isBadge={noPadding} onClick={handleClose}>
          <Glyph icon={faXmark} />
        </StyledCloseButton>
      )}
      {title && <StyledTitle id={nameId}>{title}</StyledTitle>}
      {children}
    </StyledBox>
  );
  return (
    <StyledModal
      open
      isFullScreen={fullScreen}
      // Leaves room for a toast above and below. Without padding, the close button extends beyond the box.
      room={fullScreen ? '0' : `${5 + depth}rem ${noPadding ? '1rem' : '0.5rem'} 5rem`}
      container={container}
      onClose={(_event: object, reason: string) => {
        if (!permanent && !(keepOnEscape && reason === 'escapeKeyDown')) handleClose();
      }}
      onMouseDown={leaveFocus}
      role="dialog"
      aria-modal
      aria-labelledby={nameId}
      slotProps={{ backdrop: { transitionDuration: 150 } }}
    >
      {isSliding ? (
        <Slide in direction="up">
          {content}
        </Slide>
      ) : (
        <Fade in>{content}</Fade>
      )}
    </StyledModal>
  );
}

/** A click on the backdrop must not take the focus from a field. */
const leaveFocus = (event: MouseEvent) => event.target === event.currentTarget && event.preventDefault();

const ownProps = (...names: string[]) => ({ shouldForwardProp: (name: string) => !names.includes(name) });

const StyledModal = styled(KitModal, ownProps('room', 'isFullScreen'))<{
  room: string;
  isFullScreen: boolean;
}>`
  display: flex;
  align-items: flex-start;
  justify-content: center;
  box-sizing: border-box;
  padding: ${({ room }) => room};
  /* Focusing a full-screen dialog that slides in from below would scroll to it. */
  overflow: ${({ isFullScreen }) => (isFullScreen ? 'clip' : 'hidden auto')};

  &::after {
    content: '';
    z-index: 100;
    ${absorbSecondClick}
  }
`;

const StyledSurface = styled.div`
  width: 100%;
  height: 100%;
  outline: none;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

interface Look {
  isDark: boolean;
  secondary: boolean;
  noPadding: boolean;
  width?: string;
  /** Whether the content starts below the close button, since there is no title. */
  isBelowIcon: boolean;
}

const StyledBox = styled('div', ownProps('look'))<{ look: Look }>`
  position: relative;
  box-sizing: border-box;
  max-width: 100%;
  border-radius: 0.375rem;
  /* Focusing a dialog that is taller than the window would scroll it to the window's edge. */
  scroll-margin-top: 10rem;
  ${contrastOutline}
  ${({ theme, look }) => css`
    width: ${look.width};
    padding: ${look.noPadding ? 0 : look.isBelowIcon ? '2.5rem 1rem 1rem' : '1rem'};
    border: ${look.isDark ? '2px solid white' : 'none'};
    background: ${look.secondary ? theme.color.neutral[50] : theme.color.white};
    color: ${theme.color.neutral[600]};
  `}
`;

const StyledTitle = styled(T4)`
  display: block;
  margin: 0 2rem 0.5rem 0;
  overflow-wrap: anywhere;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledCloseButton = styled('button', ownProps('isBadge'))<{ isBadge: boolean }>`
  position: absolute;
  z-index: 1;
  display: flex;
  align-items: center;
  justify-content: center;
  width: 2.5rem;
  height: 2.5rem;
  padding: 0;
  border-radius: 50%;
  font-size: 1.25rem;
  cursor: pointer;
  ${({ theme, isBadge }) =>
    isBadge
      ? css`
          top: -1rem;
          right: -1rem;
          border: 2px solid ${theme.color.white};
          background: ${theme.color.neutral[600]};
          color: ${theme.color.white};
        `
      : css`
          top: 0;
          right: 0;
          border: none;
          background: transparent;
          color: ${theme.color.neutral[600]};
        `}
`;
