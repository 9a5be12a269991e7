/*
 * Renders a label inside the button that fills a row, with optional icons given either as
 * definitions or as finished elements. The two kinds are never mixed: one set is chosen and spread
 * onto the button.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { MouseEventHandler, ReactNode } from 'react';
import { StyledLinkButton } from './StyledLinkButton';

interface LinkBaseProps {
  label?: ReactNode;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  selected?: boolean;
  leftIcon?: IconDefinition;
  rightIcon?: IconDefinition;
  /** If either is set, `leftIcon` and `rightIcon` are ignored. */
  leftIconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
  padded?: boolean;
}

/** A row that is a button with a label. */
export function LinkBase({
  label = '',
  onClick,
  selected = false,
  leftIcon,
  rightIcon,
  leftIconComponent,
  rightIconComponent,
  padded = false,
}: LinkBaseProps) {
  // One component is enough to choose the first set: with `leftIconComponent` and `rightIcon`
  // given, the right icon is dropped. `padded` belongs to that set and isn't passed on with plain
  // icons.
  const icons =
    leftIconComponent || rightIconComponent
      ? { leftIconComponent, rightIconComponent, padded }
      : { leftIcon, rightIcon };
  return (
    <StyledLinkButton quaternary={!selected} onClick={onClick} {...icons}>
      <StyledLabel>{label}</StyledLabel>
    </StyledLinkButton>
  );
}

const StyledLabel = styled(T6)`
  flex: 1;
  overflow: hidden;
  text-align: start;
  text-overflow: ellipsis;
`;
