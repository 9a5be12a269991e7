import { css } from '@emotion/react';
import { useVirtualizer } from '@tanstack/react-virtual';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useRef } from 'react';
import type { Answering, AnswerRow } from './answerOptions';
import { UserRow } from './UserRow';

/** The estimated height of a row in pixels. Most names fit on one line. */
const USUAL_HEIGHT = 48;

interface UserListProps extends Answering {
  users: readonly AnswerRow[];
}

/** A virtual list, which only renders the visible rows. */
export function UserList({ users, ...answering }: UserListProps) {
  const panel = useRef<HTMLDivElement>(null);
  const rows = useVirtualizer({
    count: users.length,
    getItemKey: (rowIndex) => users[rowIndex]?.user.id ?? rowIndex,
    getScrollElement: () => panel.current,
    estimateSize: () => USUAL_HEIGHT,
    overscan: 5,
  });
  const drawn = rows.getVirtualItems();
  return (
    <StyledPanel ref={panel}>
      <StyledHeadings hasCheckIn={answering.addCheckIn}>
        <T5>Name</T5>
        {answering.addCheckIn && <T5>Check in</T5>}
        <T5>Status</T5>
      </StyledHeadings>
      <StyledRows style={{ height: rows.getTotalSize(), paddingTop: drawn[0]?.start }}>
        {drawn.map(({ key, index }) => {
          const row = users[index];
          return (
            row && (
              <StyledRow
                key={key}
                ref={rows.measureElement}
                data-index={index}
                aria-setsize={users.length}
                aria-posinset={index + 1}
                hasCheckIn={answering.addCheckIn}
              >
                <UserRow {...row} {...answering} />
              </StyledRow>
            )
          );
        })}
      </StyledRows>
    </StyledPanel>
  );
}

const StyledPanel = styled.div`
  position: relative;
  height: 25rem;
  max-height: 60vh;
  /* Leaves room for the focus ring. */
  margin: 0 -0.5rem;
  padding: 0 0.5rem;
  overflow-y: auto;
`;

const columns = { shouldForwardProp: (name: string) => name !== 'hasCheckIn' };

const grid = ({ hasCheckIn }: { hasCheckIn?: boolean }) => css`
  display: grid;
  grid-template-columns: ${hasCheckIn ? 'minmax(0, 1fr) 4rem minmax(0, 1fr)' : 'repeat(2, minmax(0, 1fr))'};
  align-items: center;
  gap: 0 0.5rem;
`;

const StyledHeadings = styled('div', columns)<{ hasCheckIn?: boolean }>`
  ${grid}
  position: sticky;
  top: 0;
  z-index: 1;
  padding: 0.5rem 0;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const StyledRows = styled.ul`
  box-sizing: border-box;
  margin: 0;
  padding: 0;
  list-style: none;
`;

const StyledRow = styled('li', columns)<{ hasCheckIn?: boolean }>`
  ${grid}
  padding: 0.375rem 0;
`;
