/*
 * Checks the two dialogs that request a report by email, with the request replaced by a mock. One
 * waits for the answer and stays open on failure, while the other closes at once and reports a
 * failure afterwards.
 */
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { useOpenDownloadReport } from './useOpenDownloadReport';
import { useOpenSendReport } from './useOpenSendReport';

test("the dialog stays open for a retry if the report can't be sent", async ({ organisation }) => {
  // Only the first call rejects. The second gets its own promise further down.
  const sendReport = vi
    .fn<(email: string) => Promise<boolean>>()
    .mockRejectedValueOnce(new Error('Try later.'));
  const member = await organisation.signIn('greta');
  const greta = await member.use(() => ({ ...useOpenSendReport(sendReport), user: useUser().data }));
  // The address field is prefilled from the user, who must therefore be loaded before the dialog
  // opens.
  await expect.poll(() => greta.current.user).toBeDefined();
  greta.current.openSendReport();
  const address = page.getByRole('textbox', { name: 'email' });
  await expect.element(address).toHaveValue('greta@harbourpine.example');
  await address.fill('office@harbourpine.example');
  const submit = page.getByRole('button', { name: 'Submit' });
  await submit.click();
  await expect.element(page.getByText('Try later.')).toBeVisible();

  // Lets the test decide when the second request ends. The promise runs its callback immediately,
  // so answer is already the real resolver when the clicks follow.
  let answer = (_isSent: boolean) => {};
  sendReport.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await submit.click();
  await submit.click();
  answer(true);
  await expect.element(page.getByText('office@harbourpine.example will receive email shortly')).toBeVisible();
  await expect.element(address).not.toBeInTheDocument();
  // One call failed and one was held open. The extra click during the wait must not add a third.
  expect(sendReport).toHaveBeenCalledTimes(2);
});

test("Enter requests a dashboard's report, and only an error is shown later", async ({ organisation }) => {
  const getReport = vi.fn<(email: string) => Promise<boolean>>().mockRejectedValue(new Error('Try later.'));
  const member = await organisation.signIn('greta');
  const greta = await member.use(() => ({ ...useOpenDownloadReport({ getReport }), user: useUser().data }));
  await expect.poll(() => greta.current.user).toBeDefined();
  greta.current.openDownloadReport();
  // Puts the focus into the field, so that Enter submits its form.
  await page.getByRole('textbox', { name: 'Email address' }).click();
  await userEvent.keyboard('{Enter}');
  // This text appears although the request is going to fail, since the dialog doesn't wait for the
  // answer.
  await expect.element(page.getByText('Your report is being prepared.', { exact: false })).toBeVisible();
  await expect.element(page.getByText('Try later.')).toBeVisible();
  // One call with the prefilled address: Enter must not submit twice.
  expect(getReport.mock.calls).toEqual([['greta@harbourpine.example']]);
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
});
