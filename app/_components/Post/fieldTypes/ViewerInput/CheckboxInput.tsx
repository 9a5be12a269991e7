import { Checkbox } from 'app/_components/FormElements';
import type { MouseEvent } from 'react';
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
    <div onClickCapture={ignoreSecondClick}>
      <Checkbox
        padded
        inlineLabel
        secondary={!isTicked}
        label={options[String(selectedValue)]?.label}
        checked={isTicked}
        onChange={(_event, checked) => onClick(checked ? 1 : 0)}
      />
    </div>
  );
}

/**
 * A double click would untick the box again. Captured around the label, since Safari doesn't pass the count of clicks
 * on from the label to the box.
 */
function ignoreSecondClick(event: MouseEvent) {
  if (event.detail < 2) return;
  event.preventDefault();
  event.stopPropagation();
}
