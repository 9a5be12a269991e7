import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface MenuHeaderProps {
  /** Used as the menu's accessible name. */
  id: string;
  icon?: IconDefinition;
  children: ReactNode;
}

/** The header of a list of names. Leaves room for the close button. */
export function MenuHeader({ id, icon, children }: MenuHeaderProps) {
  return (
    <StyledHeader>
      <Icon icon={icon} />
      <T4 id={id}>{children}</T4>
    </StyledHeader>
  );
}

const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  padding-inline-end: 2.5rem;
`;
