/*
 * Types into the rich-text editor the way a member does and checks what is sent, shown or run as a
 * result. The tests cover formatting and suggestions on the access page, keystrokes made while the
 * editor's script is still loading, and a stored comment full of active content. Timing matters
 * here: listeners and routes are set up before the action that triggers them.
 */
import { comment, expect, test } from './fixtures';

test('an access request is sent with its complete text', async ({ page }) => {
  await page.goto('/access');
  await page.getByPlaceholder('Name').fill('Ada');
  await page.getByPlaceholder('Email').fill('ada@example.com');
  const text = page.getByRole('textbox', { name: 'How can we help?' });
  await text.click();
  await page.getByRole('button', { name: 'Bold' }).click();
  await page.keyboard.type('Please');
  await page.getByRole('button', { name: 'Bold' }).click();
  // The sign-in page suggests emoji but no members.
  await page.keyboard.type(' let me in @ines :)');
  await expect(page.getByRole('option')).toHaveCount(1);
  await page.keyboard.press('Enter');
  await page.keyboard.type('soon');

  // The wait starts before the click, so a fast request can't slip past it.
  const request = page.waitForRequest(/contact_us_app/);
  await page.getByRole('button', { name: 'Submit' }).click();
  const { helpWords } = (await request).postDataJSON();
  expect(helpWords).toBe(
    '<p><strong>Please</strong> let me in @ines <span class="fr-deletable fr-tribute">🙂</span>&nbsp;soon</p>',
  );
});

test('text typed right after clicking "Comment" or "Edit" is kept, however late the editor loads', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  // The promise below replaces this empty function at once, since its callback runs synchronously.
  // Calling it later lets the editor's script through.
  let arrive = () => {};
  const editor = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await ines.route(/EditorTools-.*\.js/, async (route) => {
    await editor;
    await route.continue();
  });
  await ines.goto('/posts/3');
  // Until the comments have loaded, the "Comment" button is below the screen.
  await expect(ines.getByText('What shall I bring?')).toBeVisible({ timeout: 60_000 });
  await ines
    .getByRole('button', { name: /^Comment(, \d+)?$/ })
    .first()
    .click();
  // Slowing the processor to a quarter of its speed stretches the moment in which the loaded
  // editor takes over the typed text. This uses a Chromium protocol, so the test needs that
  // browser.
  const slowPhone = await ines.context().newCDPSession(ines);
  await slowPhone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await ines.keyboard.type('Dear all,');
  await ines.keyboard.press('Enter');
  await ines.keyboard.type('welcome');
  arrive();
  // These 24 characters at 100 ms each take about 2.4 seconds, so typing goes on while the editor
  // loads and starts.
  await ines.keyboard.type(' aboard our newest ferry', { delay: 100 });
  await expect(ines.getByRole('toolbar', { name: 'Formatting' })).toBeVisible();
  // Typed once the toolbar is there, so the comment has text from before, during and after
  // loading.
  await ines.keyboard.type('!');
  await ines.getByRole('button', { name: 'Post comment' }).click();
  const own = ines.getByRole('article').filter({ hasText: 'Dear all,' }).last();
  await expect(own.getByText('welcome aboard our newest ferry!')).toBeVisible();

  // Focus moves to the comment, or into the editor as soon as "Edit" is chosen.
  await expect(own.locator('[tabindex="-1"]:focus')).toHaveCount(1);
  await own.getByRole('button', { name: 'More', exact: true }).click();
  await ines.getByRole('menuitem', { name: 'Edit comment' }).click();
  await ines.keyboard.type(' Soon.');
  await ines.getByRole('button', { name: 'Update comment' }).click();
  await expect(own.getByText('welcome aboard our newest ferry! Soon.')).toBeVisible();
});

test('a malicious comment is harmless both when read and when edited', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  // Leaves the new comment as the only article by Ines on this post, so that the locator for its
  // card matches one element.
  platform.database.run('DELETE FROM comments WHERE post_id = 3');
  await ines.goto('/posts/3');
  await comment(ines, 'Harmless');
  const card = ines.getByRole('article', { name: 'Ines Moreau' });
  await expect(card.getByText('Harmless')).toBeVisible();
  const attack = 'top.attacked = true';
  const hostile = `<p>Words</p><img src="data:image/png,x" onerror="${attack}"><svg onload="${attack}"></svg>
    <iframe srcdoc="<script>${attack}</script>"></iframe><script>${attack}</script>
    <form action="/stolen"><button>Win</button></form><style>p { background: url(/stolen); }</style>
    <a href="javascript:${attack}">More</a><meta http-equiv="refresh" content="0;url=/stolen">`;
  // Written straight to the database, so the markup reaches the page without passing through the
  // editor first.
  platform.database.run(`UPDATE comments SET body = ? WHERE body LIKE '%Harmless%'`, hostile);

  // Script that runs sets a flag on the top window, even from inside the frame. A form, style or
  // refresh that takes effect requests an address with "stolen" in it. The listener precedes the
  // reload, so requests made while loading count too.
  const stolen: string[] = [];
  ines.on('request', (request) => request.url().includes('stolen') && stolen.push(request.url()));
  await ines.reload();
  await ines.getByRole('button', { name: 'Win' }).click();
  await ines.getByText('More', { exact: true }).click();
  await card.getByRole('button', { name: 'More', exact: true }).click();
  await ines.getByRole('menuitem', { name: 'Edit' }).click();
  await expect(ines.getByRole('textbox').filter({ hasText: 'Words' })).toBeVisible();

  expect(await ines.evaluate(() => 'attacked' in window)).toBe(false);
  expect(stolen).toEqual([]);
});
