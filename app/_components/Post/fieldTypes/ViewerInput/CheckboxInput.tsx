import { Checkbox } from 'app/_components/FormElements';
import type { Answer, AnswerOption } from './viewerInputTypes';

interface CheckboxInputProps {
  /** By the text of their value. */
  options: Partial<Record<string, AnswerOption>>;
  selectedValue?: Answer;
  onClick: (value: 0 | 1) => void;
}

/** Something to tick off, whose text tells what a tick says. */
export function CheckboxInput({ options, selectedValue = 0, onClick }: CheckboxInputProps) {
  const isTicked = !['', '0'].includes(String(selectedValue));
  return (
    <Checkbox
      padded
      inlineLabel
      secondary={!isTicked}
      label={options[String(selectedValue)]?.label}
      checked={isTicked}
      onChange={(_event, checked) => onClick(checked ? 1 : 0)}
    />
  );
}
