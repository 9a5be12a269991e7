/*
 * Shows the options as a column of buttons, with a check mark on the first and a cross on the
 * others. The position decides this, not the value, so the positive answer has to come first in
 * `options`.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Button } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import type { RadioInputProps } from './RadioInput';
import { isSameAnswer } from './viewerInputTypes';

/** Two buttons for a yes/no response, such as whether the reader attends. */
export function TwoOptionsRadio({ options, selectedValue, onClick }: RadioInputProps) {
  return (
    <StyledColumn>
      {options.map(({ value, label }, index) => {
        // Options that aren't selected look alike. A selected first option gets the button's
        // default look, and a selected later one the secondary look.
        const isSelected = isSameAnswer(value, selectedValue);
        return (
          <Button
            key={value}
            text={label}
            rightIcon={index === 0 ? faCheck : faXmark}
            tertiary={!isSelected}
            withBorder={!isSelected}
            secondary={isSelected && index > 0}
            aria-pressed={isSelected}
            onClick={() => onClick(value)}
          />
        );
      })}
    </StyledColumn>
  );
}

const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
