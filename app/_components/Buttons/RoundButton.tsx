import { css } from '@emotion/react';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'app/_components/Icon/Glyph';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ButtonHTMLAttributes } from 'react';

export interface RoundButtonProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'children'> {
  /** The accessible name and tooltip. */
  label: string;
  icon: IconDefinition;
  /** The name of a style rule that shrinks, enlarges or rotates the icon. */
  transform?: string;
  active?: boolean;
  /** The text of a badge at the edge. */
  subText?: string;
}

export function RoundButton({
  label,
  icon,
  transform,
  active = false,
  subText = '',
  ...rest
}: RoundButtonProps) {
  return (
    <StyledCircle
      type="button"
      aria-label={[label, subText].join(' ').trim()}
      title={label}
      active={active}
      {...rest}
    >
      <span style={{ display: 'flex', transform }}>
        <Glyph icon={icon} />
      </span>
      {subText && <StyledBadge>{subText}</StyledBadge>}
    </StyledCircle>
  );
}

const ACTIVE = '#009966';

const StyledCircle = styled('button', { shouldForwardProp: (name) => name !== 'active' })<{
  active: boolean;
}>`
  position: relative;
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  box-sizing: border-box;
  width: 2rem;
  height: 2rem;
  padding: 0;
  border: 1px solid ${({ theme }) => theme.color.neutral[400]};
  border-radius: 50%;
  background: transparent;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: inherit;
  font-size: 1rem;
  cursor: pointer;
  ${focusRing}
  ${({ active }) =>
    active &&
    css`
      border-color: ${ACTIVE};
      background: ${ACTIVE};
      color: white;
    `}
  /* A larger touch target than the circle. */
  &::after {
    content: '';
    position: absolute;
    inset: -0.375rem;
  }
`;

const StyledBadge = styled.span`
  position: absolute;
  right: -0.5rem;
  bottom: -0.375rem;
  min-width: 0.5rem;
  padding: 0.125rem 0.25rem;
  border-radius: 0.5rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  font-size: 0.625rem;
  font-weight: bold;
  line-height: 0.625rem;
`;
