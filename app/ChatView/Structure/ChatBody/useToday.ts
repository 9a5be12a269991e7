import { useInterval } from 'app/_helpers/hooks/useInterval';
import dayjs from 'dayjs';
import { useState } from 'react';

const readDay = () => dayjs().format('YYYY-MM-DD');

/** The current date, kept up to date on a page that stays open overnight. */
export function useToday() {
  const [today, setToday] = useState(readDay);
  useInterval(() => setToday(readDay()), 60_000);
  return today;
}
