import { Input } from 'app/_components/FormElements';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { FilterFieldProps } from './FilterFieldProps';
import { useFilterValue } from './useFilterValue';

export const TYPING_PAUSE = 600;

/** Words in a text. */
export function StringField({ name, label, onChange }: FilterFieldProps) {
  const value = useFilterValue(name);
  const report = useDebounce((text: string) => onChange?.({ name, value: text }), TYPING_PAUSE);
  return (
    <Input
      padded
      label={label}
      defaultValue={value}
      onChange={({ target }) => report(target.value)}
      // Before anything else is done with the search.
      onBlur={() => report.flush()}
    />
  );
}
