import type { ReactNode } from 'react';
import { readFilterValue } from './readFilterValue';
import { StyledChip } from './StyledChip';

interface FieldChipProps {
  label: ReactNode;
  value: unknown;
  /** Darker: the kind of post that the other filters belong to. */
  secondary?: boolean;
}

/** One filter that is in force. */
export function FieldChip({ label, value, secondary }: FieldChipProps) {
  return (
    <StyledChip secondary={secondary}>
      <span>
        {label}: {readFilterValue(value)}
      </span>
    </StyledChip>
  );
}
