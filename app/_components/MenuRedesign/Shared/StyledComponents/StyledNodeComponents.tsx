import { css } from '@emotion/react';
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { Icon } from 'app/_components/Icon';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { contrastOutline } from 'app/theme/contrastOutline';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import type { MouseEventHandler } from 'react';

/** The coloured box of a row; its ground is a layer of its own, so that the text on it keeps its colour. */
export const StyledBackground = styled('div', { shouldForwardProp: (name) => name !== 'selected' })<{
  selected?: boolean;
}>`
  position: relative;
  isolation: isolate;
  width: calc(100% - 0.5rem);
  height: 100%;
  border-radius: 0.375rem;
  color: inherit;
  text-decoration: none;
  &::before {
    content: '';
    position: absolute;
    inset: 0;
    z-index: -1;
    border-radius: inherit;
    /* The plain colour would be too close to that of the text. */
    background: ${({ theme: { color }, selected }) =>
      selected ? `color-mix(in srgb, ${color.sidebarSelected} 60%, ${color.sidebar})` : color.sidebar};
    ${({ selected }) => selected && contrastOutline}
  }
  ${innerFocusRing}
  ${({ selected }) =>
    !selected &&
    hoverOnly(css`
      &:hover::before {
        filter: brightness(1.3);
      }
    `)}
`;

/** Opens what can be changed about the row; shown while the pointer or the focus is in it. */
export function StyledEditIcon({ onClick }: { onClick: MouseEventHandler }) {
  const label = useTranslate({ id: 'edit' });
  return (
    <StyledEditItemIconContainer className="editItemIcon">
      <Icon icon={faPencil} label={label} onClick={onClick} />
    </StyledEditItemIconContainer>
  );
}

const StyledEditItemIconContainer = styled.div`
  position: absolute;
  right: 0.5rem;
`;
