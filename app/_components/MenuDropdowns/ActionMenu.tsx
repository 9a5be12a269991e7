/*
 * Turns a list of items into the rows of a popup menu. A row sits in a `ShowHideWrapper` with an
 * id made from the item's own, and a click runs the item's handler before it closes the menu. The
 * component keeps no state: whether an option is on comes from `active`, so the caller has to
 * change it in `onClick`.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import KitMenuItem from '@mui/material/MenuItem';
import { SwitchControl } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useTheme } from 'app/theme/useTheme';
import type { MouseEvent, ReactNode } from 'react';
import { Menu, type MenuProps } from './Menu';
import { MenuRows } from './MenuRows';

export interface ActionMenuItem {
  /** Also identifies the row when administrators hide or restyle it. */
  id: string;
  /**
   * A divider has a label and an icon too, but no menu role.
   */
  type?: 'action' | 'divider';
  label: ReactNode;
  icon?: IconDefinition;
  /** Replaces the icon. */
  iconComponent?: ReactNode;
  /** Whether the option is on. */
  active?: boolean;
  /** Shows a switch for `active` instead of the icon. */
  isToggle?: boolean;
  onClick?: (event: MouseEvent<HTMLElement>) => void;
}

interface ActionMenuProps extends Omit<MenuProps, 'children'> {
  items?: readonly ActionMenuItem[];
}

export function ActionMenu({ items = [], onClose, ...rest }: ActionMenuProps) {
  return (
    <Menu onClose={onClose} {...rest}>
      <MenuRows autoFocusItem onClose={onClose}>
        {items.map((item) => (
          <ShowHideWrapper key={item.id} id={`menu-item-${item.id}`} variant="inner">
            <Row
              item={item}
              onClick={(event) => {
                // React events bubble through the component tree, even out of a portal. Without
                // this, the click would also reach handlers of components around the menu.
                event.stopPropagation();
                item.onClick?.(event);
                // Toggles close the menu as well. The reason is the one the kit uses for a click
                // outside, so `onClose` can't tell a choice from that.
                onClose(event, 'backdropClick');
              }}
            />
          </ShowHideWrapper>
        ))}
      </MenuRows>
    </Menu>
  );
}

function Row({ item, onClick }: { item: ActionMenuItem; onClick: (event: MouseEvent<HTMLElement>) => void }) {
  const { type = 'action', label, icon, iconComponent, active = false, isToggle = false } = item;
  const { white, menuAccent } = useTheme().color;
  // A switch takes precedence over `iconComponent`, which takes precedence over `icon`. The accent
  // color for an active row applies to `icon` only.
  const iconElement = isToggle ? (
    // The switch only shows the state. The click is on the row.
    <span inert>
      <SwitchControl relative checked={active} />
    </span>
  ) : (
    (iconComponent ?? <Icon icon={icon} color={active ? menuAccent : white} />)
  );
  if (type === 'divider')
    return (
      <StyledDivider onClick={onClick}>
        {iconElement}
        <T6>{label}</T6>
      </StyledDivider>
    );
  // The switch is inert and hidden from assistive technology, so the row itself has to carry the
  // checked state.
  return (
    <StyledAction
      role={isToggle ? 'menuitemcheckbox' : 'menuitem'}
      aria-checked={isToggle ? active : undefined}
      onClick={onClick}
    >
      {iconElement}
      <StyledLabel>{label}</StyledLabel>
    </StyledAction>
  );
}

/**
 * The minimum height is set too, because the kit's menu item brings its own.
 */
const StyledAction = styled(KitMenuItem)`
  height: 2.5rem;
  min-height: 2.5rem;
  padding: 0 0.75rem 0 0;
  color: inherit;
  ${innerFocusRing}
  &:hover,
  &.Mui-focusVisible {
    background: ${({ theme }) => theme.color.neutral[500]};
  }
  &:active {
    background: ${({ theme }) => theme.color.neutral[700]};
  }
`;

const StyledDivider = styled.div`
  display: flex;
  align-items: center;
  padding-inline-end: 0.75rem;
`;

/**
 * The ellipsis needs text on a single line, which the kit's menu item provides. Hidden overflow
 * also lets the label shrink below the width of its text.
 */
const StyledLabel = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
`;
