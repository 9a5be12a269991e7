import { css } from '@emotion/react';
import { contrastOutline } from 'app/theme/contrastOutline';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { HTMLAttributes, KeyboardEvent, MouseEvent } from 'react';
import { useSplitPaneContext } from './SplitPaneContext';

interface ListItemProps extends HTMLAttributes<HTMLDivElement> {
  /** Whether a click opens the details. */
  clickable?: boolean;
  border?: boolean;
  selected?: boolean;
}

export function ListItem({
  clickable = false,
  onClick,
  border = false,
  selected = false,
  ...rest
}: ListItemProps) {
  const { setShowDetails } = useSplitPaneContext();
  const open = (event: MouseEvent<HTMLDivElement>) => {
    onClick?.(event);
    setShowDetails(true);
  };
  const openByKey = (event: KeyboardEvent<HTMLDivElement>) => {
    if (event.key === 'Enter' && event.target === event.currentTarget) event.currentTarget.click();
  };
  const action = clickable && { role: 'link', tabIndex: 0, onClick: open, onKeyDown: openByKey };
  return (
    <StyledRow>
      <StyledCard
        {...rest}
        {...action}
        look={{ clickable, border, selected }}
        aria-current={selected || undefined}
      />
    </StyledRow>
  );
}

const StyledRow = styled.div`
  padding-bottom: 0.5rem;
`;

const StyledCard = styled('div', { shouldForwardProp: (name) => name !== 'look' })<{
  look: { clickable: boolean; border: boolean; selected: boolean };
}>`
  display: flex;
  flex-direction: column;
  border-radius: 0.375rem;
  ${focusRing}
  ${({ theme, look }) => css`
    border: ${look.border ? `0.125rem solid ${theme.color.neutral[200]}` : 'none'};
    background: ${look.selected ? theme.color.derivedSecondary : theme.color.white};
    box-shadow: ${theme.shadow.light};
    cursor: ${look.clickable ? 'pointer' : 'default'};
    ${look.selected && contrastOutline}
  `}
`;
