/*
 * Renders the heat map in a browser, swaps its records and checks through the canvas elements that
 * a single layer remains.
 */
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { HeatMap } from '.';

const oslo = [{ latitude: 59.9, longitude: 10.7, deviations: 10 }];
const sydney = [{ latitude: -33.9, longitude: 151.2, deviations: 4 }];

test('new data replaces the layer of the heat map instead of adding one', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<HeatMap data={oslo} />, { wrapper });
  const layers = () => [...page.container.querySelectorAll('canvas')];
  await expect.poll(() => layers().length).toBe(1);
  const [before] = layers();
  await page.rerender(<HeatMap data={sydney} />);
  // While the old canvas is still first, the expression is false instead of a count, so the poll
  // keeps waiting for the replacement.
  await expect.poll(() => layers()[0] !== before && layers().length).toBe(1);
});
