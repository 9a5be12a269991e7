/*
 * Shows a label with its formatted value and, unless `hideRemove` is set, a cross that reports the
 * filter's name. The chip holds no state: it disappears only when the parent stops rendering it.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Glyph } from 'app/_components/Icon/Glyph';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { readFilterValue } from './readFilterValue';
import { StyledChip } from './StyledChip';

interface FieldChipProps {
  /** Passed to `onClick` when the filter is removed. */
  name?: string;
  label: ReactNode;
  /**
   * Takes the raw search value, which `readFilterValue` turns into text: "a||b" is shown as "a OR
   * b", and "[1 TO *]" as "1 –".
   */
  value: unknown;
  onClick?: (name: string) => void;
  /** Darker, for the form that the other filters belong to. */
  secondary?: boolean;
  hideRemove?: boolean;
}

/** An active filter, with a button to remove it. */
export function FieldChip({
  name = '',
  label,
  value,
  onClick = () => undefined,
  secondary,
  hideRemove,
}: FieldChipProps) {
  // Used as both accessible name and tooltip, because the button contains only an icon.
  const removeLabel = useTranslate({ id: 'remove_filter' });
  return (
    <StyledChip secondary={secondary}>
      <span>
        {label}: {readFilterValue(value)}
      </span>
      {!hideRemove && (
        <StyledCross
          type="button"
          aria-label={removeLabel}
          title={removeLabel}
          onClick={onFirstClick(() => onClick(name))}
        >
          <Glyph icon={faXmark} />
        </StyledCross>
      )}
    </StyledChip>
  );
}

/**
 * `position: relative` anchors the `::after` area to the button. The negative inset extends it by
 * 0.5rem above and below and 0.375rem on each side, without moving the text beside it.
 */
const StyledCross = styled.button`
  ${bareButton}
  position: relative;
  display: flex;
  padding: 0.125rem;
  border-radius: 0.25rem;
  font-size: 0.875rem;
  ${focusRing}
  /* A larger touch target around the small control. */
  &::after {
    content: '';
    position: absolute;
    inset: -0.5rem -0.375rem;
  }
`;
