import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { CloseButton } from './CloseButton';
import { Menu, type MenuProps } from './Menu';
import { MenuList, type MenuListProps } from './MenuList';

interface DefaultListMenuProps extends Omit<MenuProps, 'children' | 'id'>, Omit<MenuListProps, 'onClose'> {
  id?: string | number;
  icon?: IconDefinition;
  headerText?: ReactNode;
}

/** A menu that lists names under a header. */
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
  return (
    <Menu onClose={onClose} {...rest}>
      <StyledBox>
        <CloseButton onClose={onClose} />
        <StyledHeader>
          <Icon icon={icon} />
          <T4>{headerText}</T4>
        </StyledHeader>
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

export const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  padding-inline-end: 2.5rem;
`;
