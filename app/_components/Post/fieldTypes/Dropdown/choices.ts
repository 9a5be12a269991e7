import { decodeString } from 'app/_helpers/decodeString';
import { type PostFieldProps, readOptions } from '../PostFieldProps';

interface Choice {
  value: string;
  label: string;
}

type Field = Pick<PostFieldProps, 'options' | 'values'>;

/** The field's choices; posts hold the value as the form has it. One that the form has no more is still that of its post. */
export function readChoices({ values, options }: Field, savedValue?: unknown): Choice[] {
  const blank = readOptions(options).blankOption === true ? [''] : [];
  const choices = [...new Set([...blank, ...(values ? values.split(',') : [])])].map(toChoice);
  return savedValue && !findChoice(choices, savedValue) ? [...choices, toChoice(savedValue)] : choices;
}

const toChoice = (value: unknown): Choice => ({ value: String(value), label: decodeString(String(value)) });

/** What stands in a new post at first; the form may have lost the choice that it was. */
export function readDefault(field: Field) {
  const { default_value } = readOptions(field.options);
  return default_value ? findChoice(readChoices(field), default_value)?.value : undefined;
}

/** Posts may hold the same choice in an older spelling of the form. */
export function findChoice(choices: readonly Choice[], value: unknown) {
  const label = decodeString(String(value ?? ''));
  return choices.find((choice) => choice.label === label);
}
