import { css, type Theme } from '@emotion/react';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { darken, lighten } from '@mui/material/styles';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Icon } from 'app/_components/Icon/Icon';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import type { MouseEventHandler, ReactNode, Ref } from 'react';

interface Look {
  /** Dark. */
  secondary?: boolean;
  /** Flat. */
  tertiary?: boolean;
  /** White. */
  quaternary?: boolean;
  /** Shown as pressed. */
  active?: boolean;
  width?: string;
  center?: boolean;
  textUpperCase?: boolean;
  withBorder?: boolean;
  /** Adds a margin below. */
  padded?: boolean;
}

interface ButtonProps extends Look {
  text?: ReactNode;
  /** Replaces the text. */
  children?: ReactNode;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  /** Only "submit" submits the surrounding form. */
  type?: 'button' | 'submit';
  disabled?: boolean;
  loading?: boolean;
  leftIcon?: IconDefinition;
  rightIcon?: IconDefinition;
  leftIconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
  title?: string;
  className?: string;
  /** For a toggle button, whose name must not change with its state. */
  'aria-pressed'?: boolean;
  'aria-label'?: string;
  ref?: Ref<HTMLButtonElement>;
}

/** The standard button. */
export function Button({
  text,
  children,
  onClick,
  type = 'button',
  disabled = false,
  loading = false,
  leftIcon,
  rightIcon,
  leftIconComponent,
  rightIconComponent,
  title,
  className = '',
  'aria-pressed': isPressed,
  'aria-label': label,
  ref,
  ...look
}: ButtonProps) {
  // Beside the text if the content is centered, otherwise at the far end.
  const RightIcon = look.center ? Icon : StyledRightIcon;
  const flags = (['secondary', 'tertiary', 'active', 'quaternary'] as const).filter((flag) => look[flag]);
  return (
    <StyledButton
      type={type}
      ref={ref}
      className={[className, ...flags].join(' ')}
      onClick={onClick}
      disabled={disabled}
      title={title}
      aria-pressed={isPressed}
      aria-label={label}
      look={look}
    >
      {leftIcon && <Icon icon={leftIcon} />}
      {leftIconComponent && <Icon iconComponent={leftIconComponent} />}
      {children ?? (text && <StyledCaption>{text}</StyledCaption>)}
      {loading && <StyledSpinner icon={faSpinner} spin />}
      {rightIcon && <RightIcon icon={rightIcon} />}
      {rightIconComponent && <RightIcon iconComponent={rightIconComponent} />}
    </StyledButton>
  );
}

function colorsOf({ color, shadow }: Theme, { secondary, tertiary, quaternary }: Look) {
  const { neutral, white, primary, primaryText } = color;
  if (quaternary)
    return {
      rest: white,
      text: neutral[600],
      hover: neutral[50],
      pressed: neutral[100],
      shadow: shadow.medium,
    };
  if (tertiary)
    return {
      rest: 'transparent',
      text: neutral[600],
      hover: neutral[100],
      pressed: neutral[200],
      shadow: 'none',
    };
  if (secondary)
    return {
      rest: neutral[600],
      text: white,
      hover: neutral[500],
      pressed: neutral[700],
      shadow: shadow.medium,
    };
  return {
    rest: primary,
    text: primaryText,
    hover: lighten(primary, 0.1),
    pressed: darken(primary, 0.1),
    shadow: shadow.medium,
  };
}

const StyledButton = styled('button', { shouldForwardProp: (name) => name !== 'look' })<{ look: Look }>`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  height: 2.5rem;
  padding: 0 0.5rem;
  border-radius: 6px;
  cursor: pointer;
  ${focusRing}
  ${({ theme, look }) => {
    const colors = colorsOf(theme, look);
    return css`
      justify-content: ${look.center ? 'center' : 'flex-start'};
      width: ${look.width ?? '100%'};
      margin: 0 0 ${look.padded ? '0.5rem' : 0};
      border: ${look.withBorder ? `0.125rem solid ${theme.color.neutral[200]}` : 'none'};
      background: ${look.active ? colors.pressed : colors.rest};
      box-shadow: ${colors.shadow};
      color: ${colors.text};
      text-transform: ${look.textUpperCase ? 'uppercase' : 'none'};
      &:hover:enabled {
        background: ${look.active ? colors.pressed : colors.hover};
      }
      &:active:enabled {
        background: ${colors.pressed};
      }
    `;
  }}
  &:disabled {
    opacity: 0.7;
    cursor: default;
  }
`;

const StyledRightIcon = styled(Icon)`
  margin-inline-start: auto;
`;

const StyledCaption = styled(T5)`
  min-width: 0;
  /* Hiding the overflow would also cut off letters that extend below the line. */
  overflow-x: clip;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledSpinner = styled(Glyph)`
  margin-inline-start: 0.5rem;
`;
