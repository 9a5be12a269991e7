/*
 * Shows the creation time of something and, if it was edited, the time of that in brackets. Both
 * are inside one button and share one piece of state, so a click switches them together between
 * relative and exact.
 */
import { useFormatRelativeTime } from 'app/_helpers/hooks/useFormatRelativeTime';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { useState } from 'react';

/**
 * Two digits for each part except the year, with a 12-hour clock, as in "03/07/2021, 05:04:09 PM".
 */
const DATE_FORMAT = 'MM/DD/YYYY, hh:mm:ss A';

interface PostTimestampsProps {
  /**
   * In seconds, like the time of the last edit. If it is missing or 0, nothing is shown, not even
   * an edit time.
   */
  createdTimestamp?: number | null;
  /** Missing or 0 if it was never edited. */
  editedTimestamp?: number | null;
}

/** The times when something was written and last edited. A click switches between "3 days ago" and the exact time. */
export function PostTimestamps({ createdTimestamp, editedTimestamp }: PostTimestampsProps) {
  const [showRelative, setShowRelative] = useState(true);
  if (!createdTimestamp) return null;
  return (
    <StyledTimes type="button" onClick={() => setShowRelative(!showRelative)}>
      <Time timestamp={createdTimestamp} showRelative={showRelative} />
      {Number(editedTimestamp) > 0 && (
        <>
          {' ('}
          <Translate id="edited" /> <Time timestamp={editedTimestamp ?? 0} showRelative={showRelative} />)
        </>
      )}
    </StyledTimes>
  );
}

/**
 * Date expects milliseconds, hence the factor of 1000: a timestamp of 86400 becomes
 * 1970-01-02T00:00:00.000Z. The machine-readable value stays the same whichever text is shown.
 */
function Time({ timestamp, showRelative }: { timestamp: number; showRelative: boolean }) {
  // Needed in both cases, since it is also the tooltip of the relative time.
  const exact = useFormatTimestamp(timestamp, DATE_FORMAT);
  const relative = useFormatRelativeTime(timestamp);
  return (
    <time dateTime={new Date(1000 * timestamp).toISOString()} title={exact}>
      {showRelative ? relative : exact}
    </time>
  );
}

/**
 * A real button can be reached with the keyboard; the styles only make it look like plain text.
 */
const StyledTimes = styled(T7.withComponent('button'))`
  padding: 0;
  border: none;
  background: none;
  color: ${({ theme }) => theme.color.neutral[500]};
  font-weight: 600;
  text-align: start;
  cursor: pointer;
  ${focusRing}
`;
