/*
 * Checks in a real browser that a full queue makes a new toast wait instead of dropping an old
 * one, and that nested queues share one stack that lets clicks through beside the toasts. The
 * rendered hook gives the tests the queue's functions without a page around them.
 */
import { useSnackbar } from 'notistack';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderHook } from 'vitest-browser-react';
import { SnackbarProvider } from './SnackbarProvider';

test.each([true, false])('the eleventh toast waits until one closes (persist: %s)', async (persist) => {
  const { result } = await renderHook(useSnackbar, { wrapper: SnackbarProvider });
  for (let count = 1; count <= 11; count += 1)
    result.current.enqueueSnackbar(`Notice ${count}.`, {
      key: count,
      persist,
      content: (_key, text) => <p>{text}</p>,
    });
  await expect.element(page.getByText('Notice 10.')).toBeVisible();
  // The library would close the first toast after its opening transition.
  await new Promise((resolve) => setTimeout(resolve, 700));
  // Even without persist, a toast lasts 5000 ms, so after 700 ms it could be missing only if the
  // queue had dropped it.
  await expect.element(page.getByText('Notice 1.')).toBeVisible();
  expect(page.getByText('Notice 11.').query()).toBeNull();

  // Closing a toast from the middle shows that the free place needn't be the oldest one's.
  result.current.closeSnackbar(4);
  await expect.element(page.getByText('Notice 11.')).toBeVisible();
});

/**
 * Set when OuterQueue renders, since the rendered hook returns just the queue nearest to it.
 */
let outer: ReturnType<typeof useSnackbar> | undefined;

function OuterQueue() {
  outer = useSnackbar();
  return null;
}

const TwoQueues = ({ children }: { children: ReactNode }) => (
  <SnackbarProvider>
    <OuterQueue />
    <SnackbarProvider>{children}</SnackbarProvider>
  </SnackbarProvider>
);

test("toasts of two queues are stacked, and the space around them doesn't block clicks", async () => {
  const inner = await renderHook(useSnackbar, { wrapper: TwoQueues });
  // The margin creates empty space above the text, which the last check probes.
  const content = (_key: unknown, text: ReactNode) => <p style={{ margin: '3rem 0 0' }}>{text}</p>;
  outer?.enqueueSnackbar('From a dialog', { content });
  inner.result.current.enqueueSnackbar('From the page', { content });
  await expect.element(page.getByText('From the page')).toBeVisible();
  await new Promise((resolve) => setTimeout(resolve, 500));
  const boxes = ['From a dialog', 'From the page'].map((text) =>
    page.getByText(text).element().getBoundingClientRect(),
  );
  // Sorted by position, so that the test doesn't depend on which queue comes first.
  const [first, second] = boxes.sort((one, other) => one.top - other.top) as [DOMRect, DOMRect];
  expect(second.top).toBeGreaterThanOrEqual(first.bottom);
  // This point lies 10 px above the text, inside its 3rem margin. Elements without pointer events
  // are skipped here, so the stack must not be found.
  const beside = document.elementFromPoint(first.left + 1, first.top - 10);
  expect(beside?.closest('.toast-stack-root')).toBeNull();
});
