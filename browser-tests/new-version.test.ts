/*
 * Builds the app a second time under other URLs and swaps the two builds beneath an open tab,
 * while the test controls the browser's clock. After the swaps the tab still has to open another
 * page, bring back an unsent comment after a reload and sign out an idle member.
 */
import { build } from 'vite';
import { expect, firstPost, signOutIdleMembers, test } from './fixtures';

const NEXT = '.data/browser-tests/next-version';

test.use({ allowedConsoleMessages: [/module script|There is a new version/] });

test('a tab that stays open across deployments can open pages, keeps its text and signs out an idle member', async ({
  signIn,
  platform,
}) => {
  // All of its files have different URLs.
  await build({ logLevel: 'warn', build: { outDir: NEXT, assetsDir: 'next', emptyOutDir: true } });
  const ines = await signIn('ines');
  await signOutIdleMembers(ines);
  // Installed before the page loads, so that the app's timers run on this clock.
  await ines.clock.install();
  await ines.goto('/');
  await firstPost(ines).waitFor();

  platform.deploy(NEXT);
  await ines.clock.fastForward('05:00');
  await ines.getByRole('link', { name: 'Calendar', exact: true }).first().click();
  await expect(ines.getByRole('button', { name: 'Today' })).toBeVisible();

  await ines.getByRole('navigation').getByRole('link', { name: /^Home/ }).click();
  await firstPost(ines).click();
  await ines
    .getByRole('button', { name: /^Comment/ })
    .first()
    .click();
  await ines.getByRole('textbox', { name: 'Write a comment' }).pressSequentially('On my way');
  platform.deploy('dist');
  await ines.getByRole('button', { name: 'New post' }).click();
  // The chunk with the idle dialog loads shortly after the page.
  const dialogs = ines.waitForResponse(/dialogs-/);
  await ines.getByRole('button', { name: 'Reload', exact: true }).click();
  await expect(ines.getByRole('textbox', { name: 'Write a comment' })).toHaveText('On my way');
  await ines.getByRole('button', { name: 'Post comment' }).click();
  await expect(ines.getByRole('article', { name: 'Ines Moreau' }).getByText('On my way')).toBeVisible();

  // The idle dialog has to be loaded before its build is replaced by the next deployment.
  await dialogs;
  platform.deploy(NEXT);
  // The warning appears within 29:01, and the sign-out follows by 30:06 in total.
  await ines.clock.fastForward('29:01');
  await expect(ines.getByText('You’ve been inactive for a while')).toBeVisible();
  await ines.clock.fastForward('01:05');
  await expect(ines.getByRole('button', { name: 'Log In' })).toBeVisible();
});
