import { css } from '@emotion/react';
import { faDroplet } from '@fortawesome/free-solid-svg-icons/faDroplet';
import { faEyeSlash } from '@fortawesome/free-solid-svg-icons/faEyeSlash';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ModalType, useModal } from 'app/_components/Modals';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { type MouseEvent, type ReactNode, useState } from 'react';
import { CustomStyle } from './CustomStyle';

interface EditModeProps {
  id: string;
  variant?: 'inner' | 'outer';
  setting?: ShowHideSetting;
  children: ReactNode;
}

/**
 * Shows the element with an outline and a button for its settings, even if it is hidden. A right-click makes the
 * element clickable again.
 */
export function ShowHideWrapperEditMode({ id, variant, setting, children }: EditModeProps) {
  const { openModal } = useModal();
  const [isFramed, setFramed] = useState(true);
  const isInner = variant === 'inner';

  const free = (event: MouseEvent) => {
    event.preventDefault();
    setFramed(false);
  };
  const openSetting = (event: MouseEvent) => {
    event.stopPropagation();
    openModal(ModalType.showHide, { title: <Translate id="show_hide_theme_settings" /> }, { id, setting });
  };

  return (
    <StyledContainer>
      {isFramed && (
        <>
          <StyledAbsoluteOverlay isInner={isInner} onContextMenu={free} />
          <StyledIconContainer
            type="button"
            isInner={isInner}
            aria-label={id}
            title={id}
            onClick={openSetting}
          >
            <Glyph icon={faEyeSlash} />
            <Glyph icon={faDroplet} />
          </StyledIconContainer>
        </>
      )}
      <CustomStyle customCSS={setting?.customCSS}>{children}</CustomStyle>
    </StyledContainer>
  );
}

const placing = { shouldForwardProp: (name: string) => name !== 'isInner' };

const StyledContainer = styled.div`
  position: relative;
  pointer-events: auto;
`;

const StyledAbsoluteOverlay = styled('div', placing)<{ isInner: boolean }>`
  position: absolute;
  inset: ${({ isInner }) => (isInner ? '4px' : '-4px')};
  z-index: 1001;
  border: 2px dashed ${({ theme }) => theme.color.neutral[400]};
  border-radius: 0.375rem;
  &:hover {
    background: rgba(0, 0, 0, 0.12);
  }
`;

const StyledIconContainer = styled('button', placing)<{ isInner: boolean }>`
  position: absolute;
  z-index: 1002;
  display: flex;
  gap: 0.5rem;
  padding: 0.25rem;
  border: 2px solid white;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  font-size: 0.75rem;
  cursor: pointer;
  ${focusRing}
  ${({ isInner }) =>
    isInner
      ? css`
          top: 50%;
          left: 50%;
          transform: translate(-50%, -50%);
        `
      : css`
          top: -0.5rem;
          right: -0.5rem;
        `}
`;
