/*
 * Shows a full-width Select whose value the parent holds: a choice goes to onChange, and the
 * parent passes it back as value. The cast to Value relies on the options carrying values of that
 * type alone.
 */
import type { PhraseId } from '__generated__/phrases';
import { Select } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface FilterSelectProps<Value extends string> {
  options: readonly { label: string; value: Value }[];
  onChange: (value: Value) => void;
  labelId: PhraseId;
  value: Value;
}

export function FilterSelect<Value extends string>({
  options,
  onChange,
  labelId,
  value,
}: FilterSelectProps<Value>) {
  return (
    <Select
      fullWidth
      label={<Translate id={labelId} />}
      options={options}
      value={value}
      onChange={({ target }) => onChange(target.value as Value)}
    />
  );
}
