import { Checkbox } from 'app/_components/FormElements';
import type { MouseEvent } from 'react';
import type { Answer, AnswerOption } from './viewerInputTypes';

interface CheckboxInputProps {
  /** By value. */
  options: Partial<Record<string, AnswerOption>>;
  selectedValue?: Answer;
  onClick: (value: 0 | 1) => void;
}

/** A checkbox with which readers respond to a post, such as accepting a policy. The label depends on its state. */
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
 * A double click would clear the checkbox again. Handled around the label, since Safari doesn't pass the click count
 * on to the checkbox.
 */
function ignoreSecondClick(event: MouseEvent) {
  if (event.detail < 2) return;
  event.preventDefault();
  event.stopPropagation();
}
