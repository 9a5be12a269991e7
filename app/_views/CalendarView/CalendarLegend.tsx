import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface CalendarLegendProps {
  eventRooms?: readonly { id: number; name?: string | null; color: string }[];
}

/** Shows the color of each room. */
export function CalendarLegend({ eventRooms = [] }: CalendarLegendProps) {
  return (
    <StyledLegend>
      {eventRooms.map(({ id, name, color }) => (
        <StyledRoom key={id}>
          <StyledDot style={{ background: color }} />
          <T6>{name}</T6>
        </StyledRoom>
      ))}
    </StyledLegend>
  );
}

// Reserves its height before the rooms have loaded, so that the calendar doesn't change its size.
const StyledLegend = styled.ul`
  display: flex;
  flex-wrap: wrap;
  min-height: 1.25rem;
  gap: 0.5rem 1rem;
  margin: 0;
  padding: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
  list-style: none;
`;

const StyledRoom = styled.li`
  display: flex;
  align-items: center;
  gap: 0.25rem;
`;

const StyledDot = styled.span`
  width: 0.75rem;
  height: 0.75rem;
  border-radius: 50%;
`;
