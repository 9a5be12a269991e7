/*
 * Drives the editor through a controlled owner in a real browser: it mounts without a value,
 * receives HTML as if a query had finished, and is then typed into. Each report goes to the spy
 * and comes back in as the value, so the test also covers the editor receiving its own output.
 */
import { test } from 'app/testing/organisation';
import { useState } from 'react';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import TalEditor from '.';

const told = vi.fn();

function Owner({ value }: { value?: string }) {
  const [html, setHTML] = useState<string>();
  const change = (next: string) => {
    told(next);
    setHTML(next);
  };
  // Once something has been reported, the owner's own HTML wins over the loaded value.
  return <TalEditor value={html ?? value} onChange={change} />;
}

test('a description appears when it has loaded, and changes are reported while typing', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('greta');
  const page = await render(<Owner />, { wrapper });
  expect(page.getByRole('textbox').elements()).toEqual([]);
  await page.rerender(<Owner value="<p>Boats</p>" />);
  const text = page.getByRole('textbox');
  await text.click();
  await userEvent.keyboard('{End} and piers');
  await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith('<p>Boats and piers</p>'));
  await userEvent.keyboard('!');
  await expect.element(text).toHaveTextContent('Boats and piers!');
  // The default groups have 3, 2 and 1 buttons, which makes 6.
  await vi.waitFor(() => expect(page.getByRole('toolbar').getByRole('button').elements()).toHaveLength(6));
});
