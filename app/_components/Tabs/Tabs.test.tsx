import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { RouteTab, TabContextProvider, TabPanel, Tabs } from '.';

test('the arrow keys lead past a disabled tab and around the end, and Enter selects', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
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
  await expect.element(page.getByRole('tabpanel')).toHaveTextContent('All news');
  await expect.element(tab('News')).toHaveAttribute('tabindex', '0');
  await expect.element(tab('Feed')).toHaveAttribute('tabindex', '-1');
});
