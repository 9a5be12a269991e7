/*
 * Pins down what the shared hooks return for given URLs, durations, timestamps and scroll
 * positions. The URL hooks run together in one component under a memory router, so that a change
 * made through one shows in the others. Most expected texts are fixed; those for older dates are
 * computed from the current time.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { MemoryRouter } from 'react-router';
import { expect, test, vi } from 'vitest';
import { render, renderHook } from 'vitest-browser-react';
import { useFormatRelativeTime } from './useFormatRelativeTime';
import { useFormatSecondsToString } from './useFormatSecondsToString';
import { useFormatTimestamp } from './useFormatTimestamp';
import { useHistorySearchParams } from './useHistorySearchParams';
import { useLocationSearchParams } from './useLocationSearchParams';
import { useOnScreen } from './useOnScreen';
import { useUpdateSearchParams } from './useUpdateSearchParams';

test('a list keeps its filters in the URL', async () => {
  const { result, act } = await renderHook(
    () => ({
      ...useLocationSearchParams(),
      ...useUpdateSearchParams(),
      atStart: useHistorySearchParams().search,
    }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <MemoryRouter initialEntries={['/rooms/5?folder=5&page=2&page=3&q=a%20b&flag']}>
          {children}
        </MemoryRouter>
      ),
    },
  );
  // The last of two equal names wins, the encoded space comes back as a plus, and a name without a
  // value gives an empty string.
  const atStart = { folder: '5', page: '3', q: 'a+b', flag: '' };
  expect(result.current.search).toEqual(atStart);

  // Two updates before the next render, as when the folder of a list changes.
  await act(() => {
    result.current.update({ key: 'unread', value: '1' });
    // The list names the parameters to keep: `page` and `flag` go. `unread` survives only if this
    // call builds on the update just before it, not on the last rendered URL.
    result.current.clear(['folder', 'unread', 'q']);
  });
  expect(result.current.searchString).toBe('?folder=5&q=a+b&unread=1');
  // The value "0" removes the parameter instead of storing it.
  await act(() => result.current.update({ key: 'unread', value: '0' }));
  expect(result.current.search).toEqual({ folder: '5', q: 'a+b' });
  // Still the parameters of the first URL, in spite of the updates.
  expect(result.current.atStart).toEqual(atStart);
});

// Seconds are cut off, not rounded: 3599 is 59 minutes and 59 seconds, and gives 59m. Hours are
// shown even if they are 0, days are not, and numeric strings are accepted.
test.each([
  [86400 + 3600 + 60 + 1, '1d, 1h, 1m'],
  [3599, '0h, 59m'],
  ['7200', '2h, 0m'],
])('useFormatSecondsToString formats %s seconds as "%s"', async (seconds, text) => {
  const { result } = await renderHook(useFormatSecondsToString);
  expect(result.current.format(seconds)).toBe(text);
});

test('recent times are relative, and dates after a month', () => {
  const hoursAgo = (hours: number) => dayjs().subtract(hours, 'hour');
  // Calls the hook outside a component, which works only while it uses no React state, effect or
  // context.
  const told = (hours: number) => useFormatRelativeTime(hoursAgo(hours).unix());
  // Negative hours lie ahead. The extra 0.01 hour is 36 seconds, so that the time is still over
  // three hours away when the hook reads the clock.
  expect([-3.01, 72, 30 * 24, 365 * 24].map(told)).toEqual([
    'in 3 hours',
    '3 days ago',
    hoursAgo(30 * 24).format('MMMM D'),
    hoursAgo(365 * 24).format('MMMM D, YYYY'),
  ]);
});

// The second timestamp is 17:00 UTC, so nine hours later the day has changed as well. A timestamp
// of 0 counts as no date and gives an empty text.
test.each([
  [1_600_000_000, 'Asia/Tokyo', '13 Sep, 2020 9:26 PM GMT+9'],
  [1_774_717_200, 'Asia/Tokyo', '29 Mar, 2026 2:00 AM GMT+9'],
  [0, 'Asia/Tokyo', ''],
])('useFormatTimestamp formats the timestamp %s in %s as "%s"', async (timestamp, zone, text) => {
  const { result } = await renderHook(() => useFormatTimestamp(timestamp, 'D MMM, YYYY h:mm A z', zone));
  expect(result.current).toBe(text);
});

function Title({ onChange }: { onChange: (isOnScreen: boolean) => void }) {
  return <p ref={useOnScreen(onChange)}>Tides</p>;
}

test('the header of a pane that is still sliding in counts as visible until it is scrolled away', async () => {
  const onChange = vi.fn();
  // The pane starts half a screen beyond the right edge, so a check against the window alone would
  // call the title hidden.
  const { container } = await render(
    <div style={{ position: 'fixed', left: '150vw', width: '100vw', height: 100, overflow: 'auto' }}>
      <Title onChange={onChange} />
      <div style={{ height: 500 }} />
    </div>,
  );
  await vi.waitFor(() => expect(onChange).toHaveBeenLastCalledWith(true));
  // The pane is 100 pixels high with 500 pixels of filler, so scrolling by 300 moves the title out
  // of its top edge.
  container.firstElementChild?.scrollTo(0, 300);
  await vi.waitFor(() => expect(onChange).toHaveBeenLastCalledWith(false));
});
