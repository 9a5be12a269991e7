import { css } from '@emotion/react';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ComponentPropsWithoutRef, ReactNode, Ref } from 'react';
import { type FramedControlProps, withWrapper } from './withWrapper';

type InputProps = Omit<ComponentPropsWithoutRef<'input'>, keyof FramedControlProps | 'color'> &
  FramedControlProps & {
    /** Stands inside the field before the text. */
    leftAdornment?: ReactNode;
    /** For dark panels such as the sidebar. */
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
  const Field = color === 'secondary' ? StyledDarkField : StyledField;
  return (
    <Field className={className}>
      {leftAdornment && <StyledAdornment>{leftAdornment}</StyledAdornment>}
      {label && <StyledOwnLabel>{label}</StyledOwnLabel>}
      <StyledInput
        ref={inputRef}
        autoCapitalize="off"
        autoComplete="off"
        autoCorrect="off"
        spellCheck={false}
        {...field}
      />
    </Field>
  );
}

/** The one-line text field. Sign-in pages load it before anything else, so it stays light. */
export const Input = withWrapper(TextField);

const StyledField = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    background: ${theme.color.neutral[100]};
    box-shadow: ${theme.shadow.inner};
    color: ${theme.color.neutral[600]};
    ${hoverOnly(css`
      &:not(:has(:disabled)):hover {
        background: ${theme.color.neutral[200]};
      }
    `)}
    &:focus-within {
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 2px;
    }
  `}
  &:has(:disabled) {
    opacity: 0.5;
    cursor: default;
    user-select: none;
  }
`;

const StyledAdornment = styled.span`
  display: flex;
  && + * {
    padding-inline-start: 0.25rem;
  }
`;

const StyledOwnLabel = styled(T6)`
  padding-inline-start: 0.75rem;
`;

const StyledDarkField = styled(StyledField)`
  ${({ theme }) => css`
    &,
    &:not(:has(:disabled)):hover {
      background: ${theme.color.neutral[700]};
      color: ${theme.color.neutral[300]};
    }
  `}
  &:focus-within {
    outline: none;
  }
`;

const StyledInput = styled.input`
  flex: 1;
  min-width: 0;
  box-sizing: border-box;
  height: 100%;
  padding: 0 0.75rem;
  border: none;
  outline: none;
  background: none;
  color: inherit;
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  text-overflow: ellipsis;
  &::placeholder {
    color: inherit;
    opacity: 0.8;
  }
`;
