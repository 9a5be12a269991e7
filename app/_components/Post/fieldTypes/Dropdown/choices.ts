import { decodeString } from 'app/_helpers/decodeString';
import { type PostFieldProps, readOptions } from '../PostFieldProps';

/** The field's choices; posts hold the value as the form has it. */
export function readChoices({ values, options }: Pick<PostFieldProps, 'options' | 'values'>) {
  const choices = values ? values.split(',').map((value) => ({ value, label: decodeString(value) })) : [];
  const hasBlank = readOptions(options).blankOption === true;
  return hasBlank ? [{ value: '', label: '' }, ...choices] : choices;
}

/** Posts may hold the same choice in an older spelling of the form. */
export function findChoice(choices: ReturnType<typeof readChoices>, value: unknown) {
  const label = decodeString(String(value ?? ''));
  return choices.find((choice) => choice.label === label);
}
