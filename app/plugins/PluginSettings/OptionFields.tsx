/*
 * Form fields for single options of a plug-in, each bound by its name to the settings context. A
 * field shows the option's value or its fallback and hands each change to setOption under the same
 * name, so the other options stay untouched.
 */
import { Checkbox, Input, Select } from 'app/_components/FormElements';
import { CustomEditor } from 'app/_components/FormElements/RichTextEditor';
import type { SelectOption } from 'app/_components/FormElements/selectOption';
import type { ReactNode } from 'react';
import { usePluginSettings } from './PluginSettingsContext';

interface OptionProps<Value> {
  /** The option's key. */
  name: string;
  label: ReactNode;
  /** Shown until the option is set. It isn't saved. */
  unset?: Value;
}

/**
 * Falls back only on null or undefined, so a stored 0, false or empty text is shown as it is. The
 * cast isn't checked: Value has to match what is stored under the name.
 */
function useOption<Value>({ name, unset }: Pick<OptionProps<Value>, 'name' | 'unset'>) {
  const { options, setOption } = usePluginSettings();
  const value = (options[name] ?? unset) as Value;
  return [value, (changed: Value) => setOption({ name, value: changed })] as const;
}

/**
 * A change stores the input's text, so an option that began as the number 0 becomes a string such
 * as '12' once edited. Readers that need a number have to convert it.
 */
export function TextOption({ name, label, unset = '' }: OptionProps<number | string>) {
  const [value, setValue] = useOption({ name, unset });
  return <Input label={label} value={value} onChange={({ target }) => setValue(target.value)} />;
}

export function CheckboxOption({ name, label, unset = false }: OptionProps<boolean>) {
  const [value, setValue] = useOption({ name, unset });
  return (
    <Checkbox
      inlineLabel
      label={label}
      name={name}
      checked={value}
      onChange={(_event, checked) => setValue(checked)}
    />
  );
}

export function ChoiceOption({
  name,
  label,
  unset = '',
  options,
}: OptionProps<SelectOption['value']> & { options: readonly SelectOption[] }) {
  const [value, setValue] = useOption({ name, unset });
  return (
    <Select label={label} options={options} value={value} onChange={({ target }) => setValue(target.value)} />
  );
}

export function HtmlOption({ name, label }: OptionProps<string>) {
  const [value, setValue] = useOption({ name, unset: '' });
  return <CustomEditor label={label} placeholder="" defaultValue={value} onChange={setValue} />;
}
