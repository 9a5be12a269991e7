/*
 * Renders a text input inside a styled box, with an optional adornment and label before the text.
 * The box takes the class name and the look, while the remaining props reach the native input. The
 * exported component is this field passed through `withWrapper`.
 */
import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ComponentPropsWithoutRef, ReactNode, Ref } from 'react';
import { fieldBox } from './fieldLook';
import { type FramedControlProps, withWrapper } from './withWrapper';

type InputProps = Omit<ComponentPropsWithoutRef<'input'>, keyof FramedControlProps | 'color'> &
  FramedControlProps & {
    /** Shown inside the field, before the text. */
    leftAdornment?: ReactNode;
    /** For dark backgrounds such as the sidebar. */
    color?: 'secondary';
    inputRef?: Ref<HTMLInputElement>;
  };

function TextField({
  leftAdornment,
  color,
  inputRef,
  className,
  label,
  onError: _onError,
  ...field
}: InputProps) {
  // Both variants are defined once at module level. Creating one during rendering would remount
  // the input and lose its focus.
  const Field = color === 'secondary' ? StyledDarkField : StyledField;
  // The spread follows the defaults, so a caller can turn `autoComplete` or `spellCheck` back on.
  return (
    <Field className={className}>
      {leftAdornment && <StyledAdornment>{leftAdornment}</StyledAdornment>}
      {label && <StyledOwnLabel>{label}</StyledOwnLabel>}
      <input
        ref={inputRef}
        className="field-text"
        autoCapitalize="off"
        autoComplete="off"
        autoCorrect="off"
        spellCheck={false}
        {...field}
      />
    </Field>
  );
}

/** The standard text field. Keep it small: the sign-in page loads it first. */
export const Input = withWrapper(TextField);

const StyledField = styled.div`
  ${fieldBox}
`;

/**
 * The sibling rule reduces the start padding of whatever follows the adornment, be it the label or
 * the input. Repeating `&` raises its specificity above that element's own padding.
 */
const StyledAdornment = styled.span`
  display: flex;
  &&& + * {
    padding-inline-start: 0.25rem;
  }
`;

const StyledOwnLabel = styled(T6)`
  padding-inline-start: 0.75rem;
`;

const StyledDarkField = styled(StyledField)`
  ${({ theme }) => css`
    /* Overrides the styles of all states, such as hover. */
    &&&&& {
      background: ${theme.color.neutral[700]};
      color: light-dark(${theme.color.neutral[300]}, ${theme.color.white});
      outline: none;
    }
  `}
`;
