/**
 * Breaks a duration into whole units, dropping leftover seconds.
 */
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Formats seconds as "1d, 1h, 1m". */
function format(duration: number | string) {
  const seconds = Number.parseInt(String(duration), 10);
  const days = Math.floor(seconds / DAY);
  const hours = Math.floor((seconds % DAY) / HOUR);
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  // Only days disappear at zero: 3700 gives "1h, 1m" and 59 gives "0h, 0m".
  return `${days > 0 ? `${days}d, ` : ''}${hours}h, ${minutes}m`;
}

export function useFormatSecondsToString() {
  return { format };
}
