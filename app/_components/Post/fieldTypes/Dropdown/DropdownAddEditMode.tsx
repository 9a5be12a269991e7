/*
 * Offers the choices of a field in a select. Its value is the edited one, else the saved one, else
 * the form's default, which is also reported through `onDefault` so that it isn't merely
 * displayed.
 */
import { Select } from 'app/_components/FormElements';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { useEffect } from 'react';
import { findChoice, readChoices, readDefault } from './choices';

export function DropdownAddEditMode({
  name,
  label,
  values,
  options,
  required,
  padded,
  savedValue,
  editedValue,
  onChange,
  onDefault,
}: PostFieldProps) {
  const choices = readChoices({ values, options }, savedValue);
  const defaultValue = readDefault({ values, options });
  // An empty string counts as a value here, so a blank option that was chosen isn't replaced by
  // the default.
  const value = editedValue ?? savedValue;
  const isUnset = value === undefined || value === null;
  useEffect(() => {
    if (isUnset && defaultValue) onDefault(defaultValue);
  }, [isUnset, defaultValue, onDefault]);
  // Options are found by their decoded label, so a stored "a b" selects the option "a%20b".
  // Without a match the select gets ''.
  return (
    <Select
      name={name}
      label={label.input}
      required={required}
      padded={padded}
      options={choices}
      value={findChoice(choices, value ?? defaultValue)?.value ?? ''}
      onChange={({ target }) => onChange(target.value)}
    />
  );
}
