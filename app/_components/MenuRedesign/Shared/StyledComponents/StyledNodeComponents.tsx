import { css } from '@emotion/react';
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { Icon } from 'app/_components/Icon';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { contrastOutline } from 'app/theme/contrastOutline';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import type { MouseEventHandler } from 'react';

export const StyledRow = styled.li`
  display: flex;
  align-items: center;
  width: 100%;
  height: 40px;
  user-select: none;
`;

/** The line beside the content of a category. */
export const StyledNestingLine = styled.span`
  flex: none;
  width: 30px;
  height: 100%;
  background: linear-gradient(${({ theme }) => theme.color.neutral[300]} 0 0) 26px 0 / 1px 100% no-repeat;
`;

/** The colored background of a row. It is a separate layer, so that it doesn't affect the text's color. */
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
    /* The color itself would have too little contrast with the text. */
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

/** A pencil that appears on hover or focus. Without a click handler, the whole row is the button. */
export function StyledEditIcon({ onClick }: { onClick?: MouseEventHandler }) {
  const label = useTranslate({ id: 'edit' });
  return (
    <StyledEditItemIconContainer className="editItemIcon" inert={!onClick}>
      {onClick ? <Icon icon={faPencil} label={label} onClick={onClick} /> : <Icon icon={faPencil} />}
    </StyledEditItemIconContainer>
  );
}

const StyledEditItemIconContainer = styled.div`
  position: absolute;
  right: 0.5rem;
  svg {
    font-size: 1rem;
  }
`;

/** The row that clears a filter. */
export const StyledClearButton = styled.button`
  display: flex;
  align-items: center;
  justify-content: center;
  width: calc(100% - 2rem);
  max-width: 20rem;
  height: 2rem;
  margin: 0 auto;
  padding: 0;
  border: 1px solid currentColor;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  font-size: 1.3rem;
  cursor: pointer;
  ${innerFocusRing}
`;
