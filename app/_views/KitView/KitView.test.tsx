/*
 * Renders the whole kit in a real browser, once in light and once in dark mode, and expects axe to
 * find no serious or critical barrier. The page is checked at rest first, then again with each of
 * several menus open.
 */
import { GlobalStyle } from 'app/Root/GlobalStyle';
import { test } from 'app/testing/organisation';
import { DarkModeProvider } from 'app/theme/DarkModeContext';
import { withThemeProvider } from 'app/theme/withThemeProvider';
import axe from 'axe-core';
import { expect } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import KitView from '.';

const Kit = withThemeProvider(() => (
  <>
    <GlobalStyle />
    <KitView />
  </>
));

/** Excluded, since members choose the colors of their own text. */
const OWN_TEXTS = ['[role=textbox] *'];
/** The legacy screens keep their gray and orange. */
const LEGACY_COLORS = /background color: #(898989|ff4500)/;

/**
 * Turns each affected node into one line of text, so a failed comparison with the empty list
 * prints what is wrong and where. The first message is optional because a rule can fail without an
 * entry in any.
 */
async function findBarriers() {
  const { violations } = await axe.run({ exclude: OWN_TEXTS }, { resultTypes: ['violations'] });
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html, any }) => `${id}: ${any[0]?.message} ${html}`))
    .filter((barrier) => !LEGACY_COLORS.test(barrier));
}

test.for(['light', 'dark'])(
  'the kit has no serious accessibility violations in %s mode',
  { timeout: 90_000 },
  async (mode, { organisation }) => {
    const { wrapper } = await organisation.signIn('greta');
    // Written before rendering, so the choice is in place when the provider mounts.
    localStorage.setItem('dark-mode-enabled', mode === 'dark' ? '1' : '0');
    await render(
      <DarkModeProvider darkModeAvailable>
        <Kit />
      </DarkModeProvider>,
      { wrapper },
    );
    // Waits for content first, since an empty page would pass the check.
    await expect.element(page.getByRole('heading', { name: 'Toasts' })).toBeVisible();
    // Polls, since some families load their libraries first.
    await expect.poll(findBarriers, { timeout: 40_000 }).toEqual([]);
    // These are button texts in the Actions and Menus specimens, so renaming one there breaks this
    // loop. The exact match matters: 'Names' would otherwise also find 'Loading names'.
    for (const name of ['More', 'Names', 'Views', 'Profile']) {
      await page
        .getByRole('region', { name: /Actions|Menus/ })
        .getByRole('button', { name, exact: true })
        .click();
      await expect.poll(findBarriers).toEqual([]);
      // Closes the menu, so that it does not cover the next button.
      await userEvent.keyboard('{Escape}');
    }
  },
);
