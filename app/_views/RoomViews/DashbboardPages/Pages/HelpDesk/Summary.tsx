/*
 * Shows a tile for each figure in the help desk summary, in the order of the data.
 */
import { OverviewStat, Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import styled from 'app/theme/styled';
import { useHelpDeskContext } from './Context';

/**
 * Two tiles of 45% fill a row and a third wraps; an odd last tile is centred.
 */
export function Summary() {
  const { summary } = useHelpDeskContext();
  return (
    <Section>
      <StyledTiles>
        {summary.map(({ id, count }) => (
          <OverviewStat key={id} type={id} count={count} />
        ))}
      </StyledTiles>
    </Section>
  );
}

/** Two tiles per row. */
const StyledTiles = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: center;
  gap: 1.5rem 0;
  & > * {
    flex: 0 0 45%;
  }
`;
