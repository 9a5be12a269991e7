/*
 * Shows a wrapping row with one button for each option, and highlights the reader's answer. It
 * keeps no state: a click passes on the option's value, and the highlight moves when
 * `selectedValue` changes.
 */
import { Button } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import { type Answer, type AnswerOption, isSameAnswer } from './viewerInputTypes';

/**
 * `TwoOptionsRadio` takes the same props, so a change here affects both.
 */
export interface RadioInputProps {
  options: readonly AnswerOption[];
  selectedValue?: Answer;
  onClick: (value: Answer) => void;
}

/** Radio buttons for the possible responses. */
export function RadioInput({ options, selectedValue, onClick }: RadioInputProps) {
  return (
    <StyledRow>
      {options.map(({ value, label }) => {
        const isSelected = isSameAnswer(value, selectedValue);
        return (
          <Button
            key={value}
            width="auto"
            text={label}
            tertiary={!isSelected}
            withBorder={!isSelected}
            aria-pressed={isSelected}
            onClick={() => onClick(value)}
          />
        );
      })}
    </StyledRow>
  );
}

const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
