/*
 * Renders a search input that keeps its own text. `defaultValue` only seeds it, and each change
 * passes the plain text, not the event, to `onChange`. The remaining props are spread last, so a
 * caller can replace presets such as `padded`, the label or the adornment.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Input } from 'app/_components/FormElements/NewInput';
import { Icon } from 'app/_components/Icon';
import { searchKey } from 'app/_helpers/searchKey';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { ComponentProps, Ref } from 'react';

interface FilterInputProps extends Omit<ComponentProps<typeof Input>, 'defaultValue' | 'onChange' | 'ref'> {
  defaultValue?: string;
  /** Called on every keystroke; callers debounce the search. */
  onChange?: (text: string) => void;
  hideAdornment?: boolean;
  ref?: Ref<HTMLInputElement>;
}

/** The keyword input above a list. */
export function FilterInput({
  defaultValue = '',
  onChange,
  hideAdornment = false,
  ref,
  ...rest
}: FilterInputProps) {
  // Gives the input a name for screen readers, as the magnifying glass alone has no text. An
  // `aria-label` from the caller replaces it.
  const label = useTranslate({ id: 'search' });
  return (
    <Input
      padded
      aria-label={label}
      inputRef={ref}
      defaultValue={defaultValue}
      onChange={({ target }) => onChange?.(target.value)}
      {...searchKey}
      leftAdornment={!hideAdornment && <Icon icon={faMagnifyingGlass} />}
      {...rest}
    />
  );
}
