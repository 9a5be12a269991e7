/*
 * Renders one row as a full-width button, with the decoded name at the start and the count at the
 * end. It keeps no state, and a click goes to the handler that the list passes in.
 */
import { decodeString } from 'app/_helpers/decodeString';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

export interface ListItemRecord {
  /** Percent-encoded. */
  name?: string;
  /** Shown if there is no name. */
  label?: string;
  count: number;
}

export function ListItem({ name, label = '', count, onClick }: ListItemRecord & { onClick: () => void }) {
  // The label replaces only a missing name, not an empty one, and is decoded in the same way.
  return (
    <StyledRow type="button" onClick={onClick}>
      <StyledName>{decodeString(name ?? label)}</StyledName>
      <T6>{count}</T6>
    </StyledRow>
  );
}

const StyledRow = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 100%;
  min-height: 2.5rem;
  padding: 0.25rem 0.75rem;
  border-radius: 0.375rem;
  text-align: start;
  ${innerFocusRing}
`;

/**
 * Without the zero minimum, a flex item does not shrink below its content, and a long name could
 * push the count out of the row.
 */
const StyledName = styled(T6)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
