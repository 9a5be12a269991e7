import { useSnackbar } from 'notistack';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderHook } from 'vitest-browser-react';
import { SnackbarProvider } from './SnackbarProvider';

test.each([true, false])('the eleventh toast waits until one of ten closes (kept: %s)', async (persist) => {
  const { result } = await renderHook(useSnackbar, { wrapper: SnackbarProvider });
  for (let count = 1; count <= 11; count += 1)
    result.current.enqueueSnackbar(`Notice ${count}.`, {
      key: count,
      persist,
      content: (_key, text) => <p>{text}</p>,
    });
  await expect.element(page.getByText('Notice 10.')).toBeVisible();
  // The library would take the first away as soon as it has come in.
  await new Promise((resolve) => setTimeout(resolve, 700));
  await expect.element(page.getByText('Notice 1.')).toBeVisible();
  expect(page.getByText('Notice 11.').query()).toBeNull();

  result.current.closeSnackbar(4);
  await expect.element(page.getByText('Notice 11.')).toBeVisible();
});
