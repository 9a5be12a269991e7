import { css } from '@emotion/react';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import Fade from '@mui/material/Fade';
import { useGrowingList } from 'app/_components/AutoComplete/useGrowingList';
import { Glyph } from 'app/_components/Icon/Glyph';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import type { CloseMenu } from './Menu';

export interface MenuListItem {
  id?: string | number;
  value: string;
  /** A heading between the names. */
  disabled?: boolean;
}

export interface MenuListProps {
  items?: readonly MenuListItem[];
  loading?: boolean;
  error?: unknown;
  /** Shown below the list. A click in it closes the menu. */
  footerComponent?: ReactNode;
  onClose: CloseMenu;
}

/** A list of names in a menu, with its loading, error and empty states. */
export function MenuList({ items = [], loading = false, error, footerComponent, onClose }: MenuListProps) {
  const { limit, grow } = useGrowingList();
  if (error) return <StatusRow icon={faCircleExclamation} text="Error: failed to fetch" />;
  const isEmpty = items.length === 0;
  return (
    <StyledMenuList>
      {loading && isEmpty && <StatusRow icon={faSpinner} spin text="Loading..." />}
      {/* Focusable, so that it can be scrolled with the keyboard. */}
      <StyledRows tabIndex={0} onScroll={grow}>
        {items.slice(0, limit).map(({ id, value, disabled = false }) => (
          <StyledRow key={id ?? value} isCaption={disabled}>
            <StyledName dir="auto">{value}</StyledName>
          </StyledRow>
        ))}
        {isEmpty && !loading && (
          <StyledRow isCaption={false}>
            <T6>No one</T6>
          </StyledRow>
        )}
      </StyledRows>
      {footerComponent && (
        <Fade in>
          <StyledFooter onClick={(event) => onClose(event, 'backdropClick')}>{footerComponent}</StyledFooter>
        </Fade>
      )}
    </StyledMenuList>
  );
}

function StatusRow({ icon, spin, text }: { icon: IconDefinition; spin?: boolean; text: string }) {
  return (
    <StyledStatus role="status">
      <Glyph icon={icon} spin={spin} />
      <T6>{text}</T6>
    </StyledStatus>
  );
}

const StyledMenuList = styled.div`
  width: 100%;
`;

const StyledRows = styled.ul`
  max-height: 12.5rem;
  margin: 0;
  padding: 0;
  overflow-y: auto;
  list-style: none;
  ${innerFocusRing}
`;

const StyledRow = styled('li', { shouldForwardProp: (name) => name !== 'isCaption' })<{ isCaption: boolean }>`
  display: flex;
  align-items: center;
  height: 2rem;
  padding: 0 1rem;
  ${({ theme: { color }, isCaption }) =>
    isCaption &&
    css`
      border-bottom: 1px solid ${color.neutral[400]};
      color: ${color.neutral[200]};
    `}
`;

const StyledName = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledStatus = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  height: 2rem;
  padding: 0 1rem;
`;

const StyledFooter = styled.div`
  display: flex;
  justify-content: center;
  box-shadow: ${({ theme }) => theme.shadow.darkUpward};
`;
