import { useInterval } from 'app/_helpers/hooks/useInterval';
import dayjs from 'dayjs';
import { useState } from 'react';

const readDay = () => dayjs().format('YYYY-MM-DD');

/** The date, also for a page that is left open over night. */
export function useToday() {
  const [today, setToday] = useState(readDay);
  useInterval(() => setToday(readDay()), 60_000);
  return today;
}
