import { Select } from 'app/_components/FormElements';
import { useEffect } from 'react';
import { type PostFieldProps, readOptions } from '../PostFieldProps';
import { findChoice, readChoices } from './choices';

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
}: PostFieldProps) {
  const choices = readChoices({ values, options });
  const { default_value } = readOptions(options);
  const value = editedValue ?? savedValue;
  const isUnset = value === undefined || value === null;
  useEffect(() => {
    if (isUnset && default_value) onChange(default_value);
  }, [isUnset, default_value, onChange]);
  return (
    <Select
      name={name}
      label={label.input}
      required={required}
      padded={padded}
      options={choices}
      value={findChoice(choices, value ?? default_value)?.value ?? ''}
      onChange={({ target }) => onChange(target.value)}
    />
  );
}
