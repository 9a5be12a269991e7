/*
 * Wraps the kit's autocomplete as a single-choice field. The caller owns the selected value and
 * gets a new choice through `onChange`, while the component keeps only whether the popup is open,
 * which both the kit and `useCloseOnBack` can change. Other kit props are spread after the
 * defaults and can override them, but not `renderInput`, which comes last.
 */
import 'app/theme/kitTheme';
import KitAutocomplete, { type AutocompleteProps as KitProps } from '@mui/material/Autocomplete';
import { AutoCompleteField } from 'app/_components/AutoComplete/AutoCompleteField';
import { AutoCompletePopup } from 'app/_components/AutoComplete/AutoCompletePopup';
import { PopupIcon } from 'app/_components/AutoComplete/styledIcons';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import { type CSSProperties, type ReactNode, useState } from 'react';

interface LabelledOption {
  /**
   * Should be unique among the options, since the selected one is found by it.
   */
  label: string;
}

/**
 * The arguments `false, true, false` stand for one value, no clearing and no free text, so
 * `onChange` gets an option and not null or a string.
 */
interface AutoCompleteProps<Option extends LabelledOption>
  extends Partial<
    Omit<KitProps<Option, false, true, false>, 'onChange' | 'options' | 'value' | 'renderInput'>
  > {
  options: readonly Option[];
  label?: ReactNode;
  placeholder?: string;
  onChange: (option: Option) => void;
  /** Compared by label. */
  value?: Option;
  /**
   * Disables the whole field, so it can't be focused either.
   */
  readOnly?: boolean;
  style?: CSSProperties;
}

/** @deprecated Selects one of a fixed list of options on legacy screens. */
export function AutoComplete<Option extends LabelledOption>({
  options,
  label,
  placeholder = '',
  onChange,
  value,
  readOnly = false,
  style,
  ...rest
}: AutoCompleteProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  useCloseOnBack(() => setOpen(false), isOpen);
  return (
    <div style={style}>
      <KitAutocomplete<Option, false, true, false>
        options={options}
        // Null until something is selected, which the component's type doesn't allow if the field can't be cleared.
        value={(value ?? null) as Option}
        isOptionEqualToValue={(option, chosen) => option.label === chosen.label}
        disabled={readOnly}
        disableClearable
        onChange={(_event, option) => onChange(option)}
        slots={{ popper: AutoCompletePopup }}
        popupIcon={PopupIcon}
        open={isOpen}
        onOpen={() => setOpen(true)}
        onClose={() => setOpen(false)}
        {...rest}
        renderInput={(params) => (
          <AutoCompleteField
            params={params}
            loading={false}
            label={label}
            placeholder={placeholder}
            acceptsText={(text) => text === value?.label.trim()}
          />
        )}
      />
    </div>
  );
}
