import { css } from '@emotion/react';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import type { AutocompleteRenderInputParams } from '@mui/material/Autocomplete';
import { type FramedControlProps, withWrapper } from 'app/_components/FormElements/withWrapper';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import type { InputHTMLAttributes, ReactNode } from 'react';

interface FieldProps extends Omit<InputHTMLAttributes<HTMLInputElement>, keyof FramedControlProps> {
  params: AutocompleteRenderInputParams;
  loading: boolean;
}

function Field({
  params,
  loading,
  'aria-labelledby': labelId,
  label: _label,
  onError: _onError,
  ...rest
}: FieldProps & FramedControlProps) {
  const { className, startAdornment, endAdornment, ref, onMouseDown } = params.slotProps.input;
  return (
    <StyledField ref={ref} className={className} onMouseDown={onMouseDown} isDisabled={params.disabled}>
      {startAdornment}
      <StyledInput
        id={params.id}
        {...params.slotProps.htmlInput}
        {...rest}
        aria-labelledby={labelId}
        className={params.slotProps.htmlInput.className}
      />
      <AutoCompleteLoader loading={loading} endAdornment={endAdornment} />
    </StyledField>
  );
}

/** The field of a picker, with the chosen options in front of what is typed. */
export const AutoCompleteField = withWrapper(Field);

/** The end of the field: its buttons, and a sign while a search runs. */
function AutoCompleteLoader({ loading, endAdornment }: { loading: boolean; endAdornment: ReactNode }) {
  return (
    <StyledEnd>
      {loading && <Glyph icon={faSpinner} spin />}
      {endAdornment}
    </StyledEnd>
  );
}

const StyledField = styled('div', { shouldForwardProp: (name) => name !== 'isDisabled' })<{
  isDisabled: boolean;
}>`
  position: relative;
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem;
  box-sizing: border-box;
  width: 100%;
  min-height: 2.5rem;
  padding: 0.25rem;
  padding-inline-end: 4rem;
  border-radius: 0.375rem;
  cursor: text;
  ${({ theme, isDisabled }) => css`
    background: ${theme.color.neutral[100]};
    box-shadow: ${theme.shadow.inner};
    color: ${theme.color.neutral[600]};
    opacity: ${isDisabled ? 0.7 : 1};
    &:has(input:focus) {
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 2px;
    }
  `}
`;

const StyledInput = styled.input`
  flex: 1;
  box-sizing: border-box;
  min-width: 3rem;
  height: 2rem;
  padding: 0 0.5rem;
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

const StyledEnd = styled.div`
  position: absolute;
  inset-inline-end: 0.5rem;
  top: 0;
  display: flex;
  align-items: center;
  height: 2.5rem;
  .MuiAutocomplete-endAdornment {
    position: static;
    display: flex;
    transform: none;
  }
  .MuiIconButton-root:hover {
    background: none;
  }
`;
