import { CombinedGraphQLErrors } from '@apollo/client';
import { useModalState } from 'app/_components/Modals/useModal';
import { afterPaint } from 'app/_helpers/afterPaint';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { backoff } from 'app/_helpers/retry';
import { mutationsSettled } from 'app/graphql/client/pendingMutations';
import { useSearchForEvents } from 'app/graphql/hooks/search';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback, useEffect, useRef, useState } from 'react';

/** Milliseconds before a page's month is fetched, so that quickly skipped pages send no request. */
const PAUSE = 200;

const monthOf = (day: Date) => `${day.getMonth() + 1}-${day.getFullYear()}`;
const monthAfter = (day: Date, months: number) => new Date(day.getFullYear(), day.getMonth() + months, 1);

/** The server returns its current month by default. Around the turn of the month, it may differ from the one here. */
function isServersMonth(monthYear: string) {
  const now = new Date();
  return monthYear === monthOf(now) && now.getMonth() === now.getUTCMonth();
}

/**
 * The events around the day that a calendar shows. Also loads the previous and next month: a page shows their edges,
 * and turning to them needs no waiting.
 */
export function useCalendarMonths({ roomId, day }: { roomId?: number; day: Date }) {
  const { searchEvents, data } = useSearchForEvents();
  /** The result of each requested month. */
  const [months, setMonths] = useState<Record<string, Error | 'here'>>({});

  const load = useCallback(
    async (monthYear: string) => {
      const input = { ...(roomId && { roomId }), ...(!isServersMonth(monthYear) && { monthYear }) };
      try {
        await searchEvents(Object.keys(input).length > 0 ? input : undefined);
        setMonths((others) => ({ ...others, [monthYear]: 'here' }));
      } catch (error) {
        // A failed refetch keeps the events that are shown.
        setMonths((others) =>
          others[monthYear] === 'here' ? others : { ...others, [monthYear]: error as Error },
        );
      }
    },
    [roomId, searchEvents],
  );

  const month = monthOf(day);
  const neighbours = [monthOf(monthAfter(day, 1)), monthOf(monthAfter(day, -1))].join();
  const loadPage = useCallback(async () => {
    // Also refetches a month that has loaded before, since its events may have changed.
    await load(month);
    afterPaint(() => {
      for (const neighbour of neighbours.split(',')) void load(neighbour);
    });
  }, [month, neighbours, load]);
  const isFirst = useRef(true);
  useEffect(() => {
    const timer = window.setTimeout(loadPage, isFirst.current ? 0 : PAUSE);
    isFirst.current = false;
    return () => window.clearTimeout(timer);
  }, [loadPage]);

  // Refetches after a dialog or the composer has closed, since events may have been created or moved to other months.
  const { isOpen } = useModalState();
  const isCovered = Boolean(useDrawerContext()?.isRightDrawerOpen) || isOpen;
  const wasCovered = usePrevious(isCovered);
  useEffect(() => {
    if (wasCovered && !isCovered) void mutationsSettled().then(loadPage);
  }, [wasCovered, isCovered, loadPage]);

  const result = months[month];
  const error = result instanceof Error ? result : undefined;
  useEffect(() => {
    if (!error || CombinedGraphQLErrors.is(error)) return;
    let isCancelled = false;
    void backoff(2).then(() => {
      if (!isCancelled) void load(month);
    });
    return () => {
      isCancelled = true;
    };
  }, [error, month, load]);

  return { ...data, isLoading: result === undefined, error, retry: () => load(month) };
}
