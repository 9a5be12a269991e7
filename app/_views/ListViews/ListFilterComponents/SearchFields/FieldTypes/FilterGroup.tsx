import { Label } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import { type HTMLAttributes, useId } from 'react';

interface FilterGroupProps extends HTMLAttributes<HTMLDivElement> {
  label: string;
  /** Arranges the controls in a row. */
  isRow?: boolean;
}

/** A labeled group of controls that form one filter. */
export function FilterGroup({ label, isRow = false, ...content }: FilterGroupProps) {
  const labelId = useId();
  return (
    <StyledGroup role="group" aria-labelledby={labelId}>
      <span id={labelId}>
        <Label>{label}</Label>
      </span>
      <StyledControls isRow={isRow} {...content} />
    </StyledGroup>
  );
}

const StyledGroup = styled.div`
  padding-bottom: 0.5rem;
`;

const StyledControls = styled('div', { shouldForwardProp: (name) => name !== 'isRow' })<{ isRow: boolean }>`
  display: flex;
  flex-direction: ${({ isRow }) => (isRow ? 'row' : 'column')};
  align-items: ${({ isRow }) => (isRow ? 'center' : 'stretch')};
  gap: ${({ isRow }) => (isRow ? '0.5rem' : '0.25rem')};
  margin-top: 0.25rem;
  & > div {
    flex: 1;
  }
`;
