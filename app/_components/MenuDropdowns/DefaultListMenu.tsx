/*
 * Combines the shared popup, a close button, a header and a scrolling list into one menu.
 * `onClose` goes to the popup, the cross and the list, so each way of closing ends in the same
 * callback. Props that aren't named here pass through to `Menu`.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import styled from 'app/theme/styled';
import { type ReactNode, useId } from 'react';
import { CloseButton } from './CloseButton';
import { Menu, type MenuProps } from './Menu';
import { MenuHeader } from './MenuHeader';
import { MenuList, type MenuListProps } from './MenuList';

interface DefaultListMenuProps extends Omit<MenuProps, 'children' | 'id'>, Omit<MenuListProps, 'onClose'> {
  /**
   * Taken out of the props in the component, so that it doesn't reach the popover.
   */
  id?: string | number;
  icon?: IconDefinition;
  headerText?: ReactNode;
}

/** A menu with a header and a list of names. */
export function DefaultListMenu({
  id: _id,
  icon,
  headerText,
  onClose,
  items,
  loading,
  error,
  footerComponent,
  ...rest
}: DefaultListMenuProps) {
  // Ties the popup to its title: `Menu` refers to this id in `aria-labelledby`, and `MenuHeader`
  // sets it.
  const nameId = useId();
  return (
    <Menu onClose={onClose} nameId={nameId} {...rest}>
      <StyledBox>
        <CloseButton onClose={onClose} />
        <MenuHeader id={nameId} icon={icon}>
          {headerText}
        </MenuHeader>
        <MenuList {...{ items, loading, error, footerComponent, onClose }} />
      </StyledBox>
    </Menu>
  );
}

const StyledBox = styled.div`
  position: relative;
  min-width: 12.5rem;
  max-width: 20rem;
`;
