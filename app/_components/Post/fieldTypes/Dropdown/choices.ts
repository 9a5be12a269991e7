import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { decodeString } from 'app/_helpers/decodeString';

interface Choice {
  value: string;
  label: string;
}

type Field = Pick<PostFieldProps, 'options' | 'values'>;

/** The field's options. If the saved value is no longer in the form, it remains an option of its post. */
export function readChoices({ values, options }: Field, savedValue?: unknown): Choice[] {
  const blank = readOptions(options).blankOption === true ? [''] : [];
  const choices = [...new Set([...blank, ...(values ? values.split(',') : [])])].map(toChoice);
  return savedValue && !findChoice(choices, savedValue) ? [...choices, toChoice(savedValue)] : choices;
}

const toChoice = (value: unknown): Choice => ({ value: String(value), label: decodeString(String(value)) });

/** The default of a new post, unless the form no longer has that option. */
export function readDefault(field: Field) {
  const { default_value } = readOptions(field.options);
  return default_value ? findChoice(readChoices(field), default_value)?.value : undefined;
}

/** Older posts may store an option in another spelling. */
export function findChoice(choices: readonly Choice[], value: unknown) {
  const label = decodeString(String(value ?? ''));
  return choices.find((choice) => choice.label === label);
}
