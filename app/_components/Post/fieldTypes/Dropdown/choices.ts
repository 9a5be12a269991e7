import { decodeString } from 'app/_helpers/decodeString';
import { type PostFieldProps, readOptions } from '../PostFieldProps';

/** The field's choices; posts hold the value as the form has it. */
export function readChoices({ values, options }: Pick<PostFieldProps, 'options' | 'values'>) {
  const blank = readOptions(options).blankOption === true ? [''] : [];
  const choices = new Set([...blank, ...(values ? values.split(',') : [])]);
  return [...choices].map((value) => ({ value, label: decodeString(value) }));
}

/** Posts may hold the same choice in an older spelling of the form. */
export function findChoice(choices: ReturnType<typeof readChoices>, value: unknown) {
  const label = decodeString(String(value ?? ''));
  return choices.find((choice) => choice.label === label);
}
