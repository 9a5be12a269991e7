/*
 * Checks in a real browser that unsaved text holds up both a normal navigation and Back. A small
 * editor activates the guard as soon as its field has text, and the confirmation is mounted in the
 * layout route, so it outlives the page being left. Each round first cancels, then confirms.
 */
import { WITHOUT_PROMPT } from 'app/_helpers/router/leaveBlockers';
import { toLoadedSettings } from 'app/graphql/hooks/settings/loadedSettings';
import { PassedSettingsProvider } from 'app/graphql/hooks/settings/SettingsProvider';
import { withThemeProvider } from 'app/theme/withThemeProvider';
import { useState } from 'react';
import { createHashRouter, Outlet, RouterProvider } from 'react-router';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { RouteLeavingGuard, UserConfirmation } from '.';

function Editor() {
  const [text, setText] = useState('');
  return (
    <>
      <input aria-label="Note" value={text} onChange={({ target }) => setText(target.value)} />
      <RouteLeavingGuard when={text !== ''} message="Leave it unsaved?" />
    </>
  );
}

const Themed = withThemeProvider(RouterProvider);

test('leaving a page with unsaved content needs confirmation, even through Back', async () => {
  // Uses the browser's history like the app, since Back is asynchronous only there.
  const router = createHashRouter([
    {
      element: (
        <>
          <Outlet />
          <UserConfirmation />
        </>
      ),
      children: [
        { path: '/', element: 'Home' },
        { path: '/edit', element: <Editor /> },
      ],
    },
  ]);
  await render(
    <PassedSettingsProvider settings={toLoadedSettings({})}>
      <Themed router={router} />
    </PassedSettingsProvider>,
  );
  // A locator looks up its element each time it is used, so it can be created before the question
  // exists.
  const question = page.getByText('Leave it unsaved?');

  for (const leave of [() => router.navigate('/'), () => router.navigate(-1)]) {
    // Puts Home directly before the editor in the history, so one step back leads there. That
    // entry keeps the `WITHOUT_PROMPT` state, and Back to it must ask all the same.
    await router.navigate('/', { state: WITHOUT_PROMPT });
    await router.navigate('/edit');
    await expect.element(page.getByLabelText('Note')).toBeVisible();
    page.getByLabelText('Note').element().focus();
    // Directly after the first character.
    document.execCommand('insertText', false, 'L');
    // Not awaited, because the outcome depends on the answer given in the dialog.
    void leave();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect.element(question).not.toBeInTheDocument();
    expect(router.state.location.pathname).toBe('/edit');

    // Cancelling must reset the blocker, so that a second attempt asks again.
    void leave();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect.element(page.getByText('Home')).toBeVisible();
    await expect.element(question).not.toBeInTheDocument();
  }
});
