/*
 * Checks the keyboard use of the tab bar in a browser, with real focus and key presses. The first
 * test moves the focus around and only then presses Enter, to show that moving it leaves the
 * selection alone. The second hides a tab through a stored setting before rendering, and expects
 * the Tab key to reach the one that remains.
 */
import { SET_SHOW_HIDE_SETTING } from 'app/graphql/hooks/settings/mutations/useSetShowHideSetting';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { RouteTab, TabContextProvider, TabPanel, Tabs } from '.';

test('the arrow keys skip a disabled tab and wrap around, and Enter selects', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  // Without a `route`, `RouteTab` hands on `onChange` only if it has an `onClick`, so this empty
  // handler is what makes the tabs selectable.
  const select = () => undefined;
  await render(
    <TabContextProvider defaultSelected={0}>
      <Tabs>
        <RouteTab id="feed" label="Feed" onClick={select} />
        <RouteTab id="off" label="Off" disabled onClick={select} />
        <RouteTab id="news" label="News" onClick={select} />
        <RouteTab id="room" label="Room" onClick={select} />
      </Tabs>
      <TabPanel value={2}>All news</TabPanel>
    </TabContextProvider>,
    { wrapper },
  );
  const tab = (name: string) => page.getByRole('tab', { name });
  await expect.element(tab('Feed')).toHaveAttribute('aria-selected', 'true');
  await userEvent.tab();
  // Each step starts from the focus that the previous one left. Without the disabled tab, Feed,
  // News and Room are 0, 1 and 2. ArrowRight on Room gives 3 % 3 = 0, Feed, and ArrowLeft on Feed
  // gives -1, which `at` reads as the last, Room.
  for (const [key, name] of [
    ['ArrowRight', 'News'],
    ['End', 'Room'],
    ['ArrowRight', 'Feed'],
    ['ArrowLeft', 'Room'],
    ['Home', 'Feed'],
    ['ArrowRight', 'News'],
  ] as const) {
    await userEvent.keyboard(`{${key}}`);
    await expect.element(tab(name)).toHaveFocus();
  }
  await expect.element(tab('Feed')).toHaveAttribute('aria-selected', 'true');
  await userEvent.keyboard('{Enter}');
  // The disabled tab still counts as a child, so News has index 2 and opens the panel with that
  // value.
  await expect.element(page.getByRole('tabpanel')).toHaveTextContent('All news');
  // The bar's single stop for the Tab key moves along with the selection.
  await expect.element(tab('News')).toHaveAttribute('tabindex', '0');
  await expect.element(tab('Feed')).toHaveAttribute('tabindex', '-1');
});

test('other tabs can be focused if the selected one is hidden', async ({ organisation }) => {
  const { client, wrapper } = await organisation.signIn('greta');
  const { data } = await client.query({ query: GET_USER });
  const showExclude = [{ type: 'user', id: data?.getMySettings.id ?? 0 } as const];
  await client.mutate({
    mutation: SET_SHOW_HIDE_SETTING,
    variables: { input: { name: 'tab-feed', value: { showExclude } } },
  });
  await render(
    <Tabs>
      <RouteTab id="feed" label="Feed" />
      <RouteTab id="news" label="News" />
    </Tabs>,
    { wrapper },
  );
  // The role alone identifies News, because the hidden tab isn't rendered at all.
  await expect.element(page.getByRole('tab')).toHaveTextContent('News');
  await userEvent.tab();
  await expect.element(page.getByRole('tab')).toHaveFocus();
});
