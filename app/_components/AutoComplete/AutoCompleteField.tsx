/*
 * Draws the input of the autocomplete inside the app's own frame instead of Material UI's text
 * field. The `params` from Material UI are split between the frame and the input, while
 * `withWrapper` adds the surroundings. Text that is left without choosing an option becomes an
 * error message, which is shown once the input loses focus.
 */
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import type { AutocompleteRenderInputParams } from '@mui/material/Autocomplete';
import { useForkRef } from '@mui/material/utils';
import { fieldBox } from 'app/_components/FormElements/fieldLook';
import { useUnfinishedText } from 'app/_components/FormElements/useUnfinishedText';
import { type FramedControlProps, withWrapper } from 'app/_components/FormElements/withWrapper';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import type { InputHTMLAttributes, ReactNode } from 'react';

interface FieldProps extends Omit<InputHTMLAttributes<HTMLInputElement>, keyof FramedControlProps> {
  params: AutocompleteRenderInputParams;
  loading: boolean;
  /** Only one option can be selected, so its chip may fill the field. */
  isSingle?: boolean;
  /** Whether text left in the field is valid without selecting an option. */
  acceptsText?: (text: string) => boolean;
}

/**
 * `label` is taken out so that it doesn't reach the input, which gets its name from
 * `aria-labelledby`. The remaining attributes override Material UI's, so a caller can set its own
 * placeholder or key handler.
 */
function Field({
  params,
  loading,
  isSingle = false,
  acceptsText,
  'aria-labelledby': labelId,
  label: _label,
  onError,
  ...rest
}: FieldProps & FramedControlProps) {
  // Material UI places the popup at the element with this `ref`, so it belongs on the whole frame,
  // not on the input.
  const { startAdornment, endAdornment, ref, onMouseDown } = params.slotProps.input;
  const { htmlInput } = params.slotProps;
  const text = String(htmlInput.value).trim();
  const message = useTranslate({ id: 'text_not_chosen', extraProps: { text } });
  // For example, "Ann" gives the message unless `acceptsText` returns true for it. Spaces alone
  // are trimmed to an empty text, which gives none.
  const unfinished = useUnfinishedText(text && !acceptsText?.(text) ? message : undefined, onError);
  // Material UI and the hook both need the input element, but an element takes only one ref.
  const inputRef = useForkRef(htmlInput.ref, unfinished.ref);
  return (
    <StyledField ref={ref} onMouseDown={onMouseDown} data-single={isSingle}>
      {startAdornment}
      <input
        id={params.id}
        {...htmlInput}
        {...rest}
        ref={inputRef}
        onBlur={(event) => {
          // This handler replaces the one spread from `htmlInput`. Without the call, Material UI
          // wouldn't notice that the focus has left.
          htmlInput.onBlur?.(event);
          unfinished.showError();
        }}
        aria-labelledby={labelId}
        className={`field-text ${htmlInput.className}`}
      />
      <AutoCompleteLoader loading={loading} endAdornment={endAdornment} />
    </StyledField>
  );
}

/** The picker's text field, with the selected options in front of the input. */
export const AutoCompleteField = withWrapper(Field);

/** The buttons at the end of the field, and a spinner while searching. */
function AutoCompleteLoader({ loading, endAdornment }: { loading: boolean; endAdornment: ReactNode }) {
  return (
    <StyledEnd>
      {loading && <Glyph icon={faSpinner} spin />}
      {endAdornment}
    </StyledEnd>
  );
}

/**
 * The wide padding at the end keeps chips and text from running under the absolutely positioned
 * buttons. A single chip shares one row with the input, while several may wrap.
 */
const StyledField = styled.div`
  ${fieldBox}
  position: relative;
  flex-wrap: wrap;
  gap: 0.25rem;
  padding: 0.25rem;
  padding-inline-end: 4rem;
  cursor: text;
  &[data-single='true'] {
    flex-wrap: nowrap;
  }
  .field-text {
    min-width: 3rem;
    height: 2rem;
    padding: 0 0.5rem;
  }
  /* The selected options stay readable. */
  &&:has(.field-text:disabled) {
    opacity: 0.8;
    cursor: default;
  }
`;

/**
 * The height equals the field's first row, 2rem of input plus 0.25rem of padding above and below,
 * so the buttons stay there when chips wrap. The nested rules undo Material UI's own positioning.
 */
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
