import { useFormatRelativeTime } from 'app/_helpers/hooks/useFormatRelativeTime';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { useReducer } from 'react';

const MINUTE = 60_000;

interface TimestampProps {
  timestamp?: number | null;
  selected?: boolean;
  read?: boolean;
}

/** A relative time, such as "5 minutes ago", which is kept up to date. */
export function Timestamp({ timestamp, ...look }: TimestampProps) {
  return timestamp ? <RelativeTime timestamp={timestamp} {...look} /> : null;
}

function RelativeTime({ timestamp, selected = false, read = false }: TimestampProps & { timestamp: number }) {
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);
  useInterval(renderAgain, MINUTE);
  const text = useFormatRelativeTime(timestamp);
  const exactTime = useFormatTimestamp(timestamp, 'MM/DD/YYYY, hh:mm:ss A');
  return (
    <StyledTime look={{ selected, read }} title={exactTime}>
      {text}
    </StyledTime>
  );
}

// Doesn't shrink, so that the name beside it is truncated first.
const StyledTime = styled(T7, { shouldForwardProp: (name) => name !== 'look' })<{
  look: { selected: boolean; read: boolean };
}>`
  flex: 1 0 auto;
  min-width: 4.5rem;
  color: ${({ theme: { color }, look }) => {
    if (look.selected) return color.derivedSecondaryText;
    return look.read ? color.fadedText : color.neutral[500];
  }};
  white-space: nowrap;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    min-width: 5.5rem;
  }
`;
