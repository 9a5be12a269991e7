import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import styled from 'app/theme/styled';
import type { MouseEventHandler, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface IconProps {
  icon?: IconDefinition;
  color?: string;
  className?: string;
  onClick?: MouseEventHandler;
  spin?: boolean;
  /** Shown in place of the set's icon. */
  iconComponent?: ReactNode;
}

export function Icon({ icon, color, className, onClick, spin = false, iconComponent }: IconProps) {
  return (
    <StyledIcon className={className} onClick={onClick}>
      {iconComponent ?? (icon && <Glyph icon={icon} color={color} spin={spin} />)}
    </StyledIcon>
  );
}

const StyledIcon = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 2.5rem;
  min-width: 2.5rem;
  height: 2.5rem;
  font-size: 1.25rem;
`;
