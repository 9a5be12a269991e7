/*
 * Renders a list of items as a menu under its button, either as rows to choose or as captions
 * between them. The caller controls the menu: it passes the anchor and open state on to Menu
 * through the remaining props, and onClose is called after a click on an item. RowContent draws
 * the icon and label in the same way for both kinds, and the shared row styles keep their layout
 * equal.
 */
import { css } from '@emotion/react';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import KitMenuItem from '@mui/material/MenuItem';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Menu, type MenuProps } from 'app/_components/MenuDropdowns/Menu';
import { MenuRows } from 'app/_components/MenuDropdowns/MenuRows';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { MouseEvent, ReactNode } from 'react';

export enum DropDownMenuItemType {
  action = 'action',
  /** A heading between the rows. */
  divider = 'divider',
}

export interface DropDownMenuItem {
  id: string;
  /**
   * Without a type, the item is an ordinary row.
   */
  type?: DropDownMenuItemType;
  label: ReactNode;
  icon?: IconDefinition;
  iconInCircle?: boolean;
  /** Replaces the icon. */
  iconComponent?: ReactNode;
  onClick?: (event: MouseEvent<HTMLElement>) => void;
}

interface DropDownMenuProps extends Omit<MenuProps, 'children'> {
  items?: readonly DropDownMenuItem[];
}

/** A light menu with dividers, aligned to the right edge of its button. */
export function DropDownMenu({ items = [], onClose, ...rest }: DropDownMenuProps) {
  // The remaining props come last, so a caller can override the alignment. onClose is taken out of
  // them because the rows need it too.
  return (
    <StyledMenu
      onClose={onClose}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
      transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      {...rest}
    >
      <MenuRows onClose={onClose}>
        {items.map((item) => {
          // Runs the item's own handler before closing, so the handler still runs with the menu
          // open. onClose expects a reason besides the event, and a choice is reported as a
          // backdrop click.
          const choose = (event: MouseEvent<HTMLElement>) => {
            item.onClick?.(event);
            onClose(event, 'backdropClick');
          };
          // A caption is a plain list element with the presentation role, so it isn't announced as
          // a menu item. A click on it still closes the menu.
          return item.type === DropDownMenuItemType.divider ? (
            <StyledCaption key={item.id} role="presentation" onClick={choose}>
              <RowContent {...item} />
            </StyledCaption>
          ) : (
            <StyledRow key={item.id} onClick={choose}>
              <RowContent {...item} />
            </StyledRow>
          );
        })}
      </MenuRows>
    </StyledMenu>
  );
}

function RowContent({ icon, iconInCircle = false, iconComponent, label }: DropDownMenuItem) {
  const iconElement = iconComponent ?? (icon && <Glyph icon={icon} />);
  return (
    <>
      {icon && (iconInCircle ? <StyledCircle>{iconElement}</StyledCircle> : iconElement)}
      <StyledLabel>{label}</StyledLabel>
    </>
  );
}

/**
 * The doubled && raises the specificity, so that these rules win over the kit's own styles for the
 * paper.
 */
const StyledMenu = styled(Menu)`
  && .MuiPopover-paper {
    border: 1px solid ${({ theme }) => theme.color.neutral[100]};
    border-radius: 0;
    background: ${({ theme }) => theme.color.white};
    box-shadow: ${({ theme }) => theme.shadow.big};
    color: ${({ theme }) => theme.color.neutral[600]};
  }
`;

/**
 * With border-box sizing, the minimum height includes padding and border, so a row with its bottom
 * line is as high as a caption without one.
 */
const row = css`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  min-width: 11rem;
  min-height: 2.5rem;
  padding: 0.25rem 0.75rem;
`;

const StyledRow = styled(KitMenuItem)`
  ${row}
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[100]};
  color: inherit;
  ${innerFocusRing}
  &:hover,
  &.Mui-focusVisible {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;

const StyledCaption = styled.li`
  ${row}
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
`;

const StyledCircle = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  box-sizing: border-box;
  width: 1.75rem;
  height: 1.75rem;
  border: 1px solid currentColor;
  border-radius: 50%;
`;

const StyledLabel = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
`;
