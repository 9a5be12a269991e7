/*
 * Shows an icon in a square box, either as a plain div or, when there is a click handler, as a
 * button. The content is chosen first and is the same in both cases; the two elements share their
 * measurements through one css fragment, so an icon keeps its place when it becomes clickable.
 */
import { css } from '@emotion/react';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { MouseEventHandler, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface Look {
  icon?: IconDefinition;
  color?: string;
  className?: string;
  spin?: boolean;
  /** Replaces the icon. */
  iconComponent?: ReactNode;
}

/** A clickable icon is a button, and needs an accessible name. */
type Action =
  | { onClick: MouseEventHandler; label: string; disabled?: boolean }
  | { onClick?: undefined; label?: undefined; disabled?: undefined };

export function Icon({
  icon,
  color,
  className,
  spin = false,
  iconComponent,
  onClick,
  label,
  disabled,
}: Look & Action) {
  // Null or undefined falls back to the icon, while false leaves the box empty. The color and the
  // spinning apply to the glyph and not to a replacement.
  const content = iconComponent ?? (icon && <Glyph icon={icon} color={color} spin={spin} />);
  if (!onClick) return <StyledIcon className={className}>{content}</StyledIcon>;
  return (
    <StyledButton
      type="button"
      className={className}
      onClick={onClick}
      aria-label={label}
      title={label}
      disabled={disabled}
    >
      {content}
    </StyledButton>
  );
}

const box = css`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 2.5rem;
  min-width: 2.5rem;
  height: 2.5rem;
  font-size: 1.25rem;
`;

const StyledIcon = styled.div`
  ${box}
`;

const StyledButton = styled.button`
  ${bareButton}
  ${box}
  border-radius: 0.375rem;
  ${focusRing}
  &:disabled {
    opacity: 0.5;
    cursor: default;
  }
`;
