import { Input } from 'app/_components/FormElements';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { FilterFieldProps } from './FilterFieldProps';
import { useFilterValue } from './useFilterValue';

export const TYPING_PAUSE = 600;

/** Finds entries by the text of a field. */
export function StringField({ name, label, onChange }: FilterFieldProps) {
  const value = useFilterValue(name);
  const report = useDebounce((text: string) => onChange?.({ name, value: text }), TYPING_PAUSE);
  return (
    <Input
      padded
      label={label}
      defaultValue={value}
      onChange={({ target }) => report(target.value)}
      // Applies the text at once, before the member uses another control.
      onBlur={() => report.flush()}
    />
  );
}
