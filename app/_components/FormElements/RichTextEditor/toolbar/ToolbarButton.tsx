/*
 * Draws a toolbar button from an icon or a short text, with its title as both tooltip and
 * accessible name. The active state is written to aria-pressed, and the styles read the active
 * colour from that attribute, so it needs no separate styling prop.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ButtonHTMLAttributes, Ref } from 'react';

interface ToolbarButtonProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'title'> {
  title: string;
  icon: IconDefinition | string;
  isActive?: boolean;
  ref?: Ref<HTMLButtonElement>;
}

/** A button that leaves the focus, and so the selection, in the text. */
export function ToolbarButton({ title, icon, isActive = false, ...rest }: ToolbarButtonProps) {
  // The remaining props are spread after the defaults, so a caller's own value wins. A caller that
  // passes onMouseDown has to prevent the default itself, or a click takes the focus out of the
  // text.
  return (
    <StyledButton
      type="button"
      title={title}
      aria-label={title}
      aria-pressed={isActive}
      onMouseDown={(event) => event.preventDefault()}
      {...rest}
    >
      {typeof icon === 'string' ? <StyledCharacters>{icon}</StyledCharacters> : <Glyph icon={icon} />}
    </StyledButton>
  );
}

const StyledButton = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: center;
  width: 2rem;
  height: 2rem;
  margin: 0.25rem;
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 1.3rem;
  ${focusRing}
  &:hover:enabled {
    background: ${({ theme }) => theme.color.neutral[300]};
  }
  &[aria-pressed='true'] {
    color: ${({ theme }) => theme.color.accentText};
  }
  &:disabled {
    opacity: 0.4;
    cursor: default;
  }
  svg {
    height: 0.8em;
  }
`;

const StyledCharacters = styled.span`
  font-size: 0.75rem;
  font-weight: bold;
`;
