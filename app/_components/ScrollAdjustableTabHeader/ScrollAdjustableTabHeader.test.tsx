/*
 * Checks in a browser how the layout's panel pages and reloads its lists, after a table of plain
 * checks of `getPosition`. `Rows` prints its row, fetch and reload counters into an `output`
 * element, and the tests read them there by the role `status`. Most tests render through
 * `inShell`, find the panel by its mark, and scroll it or send it touch events. Header sizing and
 * the registration of reload functions run on timers, so many checks poll instead of looking once.
 */
import { LongList } from 'app/_components/LongList';
import { test } from 'app/testing/organisation';
import { range } from 'es-toolkit';
import { useCallback, useState } from 'react';
import { describe, expect, test as plainTest } from 'vitest';
import { render } from 'vitest-browser-react';
import { ScrollAdjustableTabHeader } from '.';
import { usePanelPaging, usePanelReload } from './listPaging';
import { getPosition } from './ScrollContext';

describe('getPosition, the scroll position of a panel', () => {
  // `fetchMore` starts at nine tenths of the range: 0.9 * 1000 = 900, so 899 is still in transit.
  // In the last case the range of 50 is below the spare height of 100, so a `scrollTop` of 0
  // doesn't count as the top, and 0 < 45 makes it `inTransit`.
  plainTest.each([
    [{ range: 1000, spareHeight: 100, scrollTop: 0 }, 'top'],
    [{ range: 1000, spareHeight: 100, scrollTop: 899 }, 'inTransit'],
    [{ range: 1000, spareHeight: 100, scrollTop: 900 }, 'fetchMore'],
    [{ range: 1000, spareHeight: 100, scrollTop: 1000 }, 'fetchMore'],
    [{ range: 50, spareHeight: 100, scrollTop: 0 }, 'inTransit'],
  ])('with %o it is %s', ({ range, spareHeight, scrollTop }, position) => {
    // Any height works here, since `getPosition` only uses differences: (500 + 1000) - 500 gives
    // back the range.
    const clientHeight = 500;
    const parentElement = { clientHeight: clientHeight + spareHeight };
    expect(getPosition({ scrollTop, clientHeight, scrollHeight: clientHeight + range, parentElement })).toBe(
      position,
    );
  });
});

/**
 * Five rows of 40px are 200px high, so a single page never fills the 500px shell.
 */
const PAGE = 5;

function Rows({ total, isFailing = false }: { total: number; isFailing?: boolean }) {
  const [count, setCount] = useState(PAGE);
  const [reloads, setReloads] = useState(0);
  const [fetches, setFetches] = useState(0);
  const fetchMore = async () => {
    // Counted before the outcome is known, so failed requests show up, too. A failing fetch leaves
    // `count` as it is, which is the case that `usePanelPaging` has to stop at.
    setFetches((current) => current + 1);
    if (!isFailing) setCount((current) => current + PAGE);
  };
  usePanelPaging({ count, hasMore: count < total, fetchMore });
  // `useCallback` keeps the function stable. A new one on each render would be registered again
  // each time, and each registration renders this list again through the context.
  usePanelReload(useCallback(async () => setReloads((current) => current + 1), []));
  return (
    <>
      <output>{`${count} rows, ${fetches} fetches, ${reloads} reloads`}</output>
      {Array.from({ length: count }, (_, index) => (
        <div key={String(index)} style={{ height: 40 }}>
          row
        </div>
      ))}
    </>
  );
}

/**
 * The fixed height makes the panel itself scroll. The second tab is plain text and registers no
 * reload function.
 */
const inShell = (component: React.ReactNode) => (
  <div style={{ height: 500 }}>
    <ScrollAdjustableTabHeader
      tabs={[
        { id: 'list', label: 'List', component, onClick: () => undefined },
        { id: 'other', label: 'Other', component: 'Nothing to reload' },
      ]}
    />
  </div>
);

const panelOf = (container: Element) => container.querySelector('[data-panel]') as HTMLElement;

test('a list fills a tall window, and then loads further pages near its end', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(inShell(<Rows total={30} />), { wrapper });
  // 5 rows take 200px and 10 take 400px, which leaves the panel unfilled. 15 take 600px, so
  // filling stops after two fetches although 30 rows exist.
  await expect.element(page.getByRole('status')).toHaveTextContent('15 rows, 2 fetches');

  // The panel still grows while the header is being measured.
  const scrollToEnd = () => {
    // The browser limits the value to the real end. The text is read before the scroll event has
    // been handled, so each poll sees the effect of the previous ones.
    panelOf(page.container).scrollTop = 10_000;
    return page.getByRole('status').element().textContent;
  };
  await expect.poll(scrollToEnd).toContain('20 rows, 3 fetches');
});

/**
 * Starts without rows and adds 30 of 10px per fetch. `loadingFetchMore` isn't passed, so during
 * the delay only the rule of one fill per row count holds back further requests.
 */
function LowRows() {
  const [count, setCount] = useState(0);
  const fetchMore = async () => {
    await new Promise((resolve) => setTimeout(resolve, 200));
    setCount((current) => current + 30);
  };
  usePanelPaging({ count, hasMore: true, fetchMore });
  return (
    <div>
      <LongList name="low" label="Low rows" items={range(count).map((id) => ({ id }))}>
        {({ id }) => <div style={{ height: 10 }}>{id}</div>}
      </LongList>
    </div>
  );
}

test('a long list with low rows fills its panel', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(inShell(<LowRows />), { wrapper });
  const list = page.getByRole('list', { name: 'Low rows' });
  await expect.poll(() => list.element().clientHeight).toBeGreaterThan(500);
  // The first page is 300px high and the second makes it 600px. A size of 60 shows that filling
  // went on after the first page and then stopped.
  await expect.element(list.getByRole('listitem').first()).toHaveAttribute('aria-setsize', '60');
});

// Nothing limits the shell's height here, so the panel grows with its rows and the element around
// it scrolls. Filling then depends on how far the panel's bottom is from the window.
test('a list that the surrounding page scrolls loads further pages near its end, too', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(
    <div data-testid="page" style={{ height: 300, overflow: 'auto' }}>
      <div>
        <ScrollAdjustableTabHeader contentComponent={<Rows total={1000} />} />
      </div>
    </div>,
    { wrapper },
  );
  const countRows = () => Number.parseInt(page.getByRole('status').element().textContent ?? '', 10);
  // The number of 40px rows in two window heights, up to which `isAtEnd` counts the end as near. A
  // window of 800px gives 1600 / 40 = 40 rows. One page of tolerance on both sides covers the
  // header and the page size.
  const enough = (2 * window.innerHeight) / 40;
  await expect.poll(countRows).toBeGreaterThan(enough - PAGE);
  // Gives surplus requests time to arrive before the upper limit is checked.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(countRows()).toBeLessThan(enough + PAGE);

  // Scroll events don't bubble, so `usePanelPaging` only learns of this one through its capturing
  // listener on the document.
  page.getByTestId('page').element().scrollTop = 10_000;
  await expect.poll(countRows).toBeGreaterThan(enough + PAGE);
  expect(countRows()).toBeLessThan(1000);

  // Pulling down a scrolled page just scrolls it.
  pull(panelOf(page.container), 200);
  await new Promise((resolve) => setTimeout(resolve, 100));
  await expect.element(page.getByRole('status')).toHaveTextContent('0 reloads');
});

test("a failing server isn't requested again and again", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(inShell(<Rows total={30} isFailing />), { wrapper });
  // Leaves time for repeated requests. After the first one, `filledFrom` equals the unchanged
  // count of 5, which blocks the next.
  await new Promise((resolve) => setTimeout(resolve, 200));
  await expect.element(page.getByRole('status')).toHaveTextContent('5 rows, 1 fetches');
});

test('pulling down only reloads the tab that has a list', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(inShell(<Rows total={PAGE} />), { wrapper });
  const list = panelOf(page.container);
  // A list can be pulled shortly after it has loaded.
  await expect
    .poll(() => {
      // Repeated as a whole, since `usePanelReload` registers its function only after a timer. A
      // pull of 40px is enough to show the hint.
      touch(list, 'touchstart', 100);
      touch(list, 'touchmove', 140);
      return page.getByText('Pull to refresh').elements().length;
    })
    .toBe(1);
  // Letting go after 40px must not reload, while the pull of 200px below must.
  touch(list, 'touchend', 140);
  await expect.element(page.getByRole('status')).toHaveTextContent('0 reloads');
  pull(list, 200);
  await expect.element(page.getByRole('status')).toHaveTextContent('1 reloads');

  await page.getByRole('tab', { name: 'Other' }).click();
  await expect.element(page.getByText('Nothing to reload')).toBeVisible();
  const panel = panelOf(page.container);
  // Selecting this tab has set the reload function to null. The check runs while the finger is
  // still down, the state in which the list showed its hint.
  touch(panel, 'touchstart', 100);
  touch(panel, 'touchmove', 300);
  await expect.element(page.getByText('Pull to refresh')).not.toBeInTheDocument();
});

function pull(target: HTMLElement, distance: number) {
  touch(target, 'touchstart', 100);
  touch(target, 'touchmove', 100 + distance);
  touch(target, 'touchend', 100 + distance);
}

/**
 * A `touchend` has an empty `touches` list because the finger has left the screen. Bubbling lets
 * handlers on elements around the target receive the event.
 */
function touch(target: HTMLElement, type: string, clientY: number) {
  const touches = type === 'touchend' ? [] : [new Touch({ identifier: 1, target, clientY })];
  target.dispatchEvent(new TouchEvent(type, { touches, bubbles: true }));
}
