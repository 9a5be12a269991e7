import { writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { findMember, startSession } from '../platform/domains/members/sessions';
import { standIn } from '../platform/hybridShell';
import { CHROMIUM } from '../tools/chromium.mjs';
import { buildPhoneContent } from '../tools/phoneContent';
import { colleague, expect, firstPost, test } from './fixtures';

// The phone's web view allows local pages to read the files next to them.
test.use({
  launchOptions: { ...CHROMIUM, args: [...CHROMIUM.args, '--allow-file-access-from-files'] },
});

test('the phone app runs from its packaged files', async ({ page, platform }, { testId }) => {
  const folder = resolve('.data/browser-tests', testId, 'phone-content');
  await buildPhoneContent(folder);
  writeFileSync(join(folder, 'hybrid-shell.js'), await standIn('ios'));

  const ines = findMember(platform.database, 'ines');
  const keys = startSession(platform.database, ines?.id ?? 0);
  // As an older release of the phone app stored them.
  await page.addInitScript(
    ({ sessionKey, sharedKey, address }) => {
      // Init scripts run in each frame and again on each load. The checks leave iframes alone and
      // keep the later reload from overwriting what is stored by then.
      if (window.parent !== window || window.localStorage.getItem('main_domain')) return;
      window.localStorage.setItem('main_domain', address);
      window.localStorage.setItem('session_key', JSON.stringify(sessionKey));
      window.localStorage.setItem('shared_key', JSON.stringify(sharedKey));
      window.localStorage.setItem('zelMainUrl', JSON.stringify('elsewhere.example'));
    },
    { ...keys, address: platform.appOrigin },
  );

  const tomas = colleague(platform, 'tomas');
  const postId = await tomas.publish('Where we meet');
  const links =
    '<a href="/rooms/2">The crews</a><pre><a href="/rooms/3">The guests</a></pre><a href="#pier">The pier</a>';
  // The 99 filler paragraphs push the heading far down, so the viewport check below depends on the
  // link scrolling to it.
  await tomas.comment(postId, `${links}${'<p>~</p>'.repeat(99)}<h3 id="pier">At the pier</h3>`);

  const start = pathToFileURL(join(folder, 'index.html')).href;
  await page.goto(start);
  await firstPost(page).click();
  await expect(page.getByRole('button', { name: 'Like' }).first()).toBeVisible();
  for (const { link, room } of [
    { link: 'The crews', room: 'Ferry Crews' },
    { link: 'The guests', room: 'Guest Houses' },
  ]) {
    await page.getByRole('link', { name: link }).click();
    await expect(page.getByRole('heading', { name: room })).toBeVisible();
    // Cordova reports the phone's back button with this event. It has to lead back to the post,
    // where the next link is.
    await page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
  }
  await page.getByRole('link', { name: 'The pier' }).click();
  await expect(page.getByRole('heading', { name: 'At the pier' })).toBeInViewport();

  // The link's URL is a path on the tenant's server.
  await page.getByRole('link', { name: 'Crew Roster' }).click();
  await expect(page.frameLocator('main iframe').getByText('Signed on as Ines Moreau.')).toBeVisible();
  // The address must still be that of index.html, because a reload requests exactly this file.
  expect(page.url()).toBe(start);
  await page.reload();
  await expect(firstPost(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Like' }).first()).toBeHidden();
});
