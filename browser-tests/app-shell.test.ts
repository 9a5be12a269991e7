/*
 * Drives the frame around the app's pages in a browser: the menu, favorites, panes, the side
 * drawer, the welcome message and the dark start. Each test signs members in with the signIn
 * fixture, which takes browser options such as a viewport, and works on the page it returns. Tests
 * about syncing or presence sign in twice and watch one page while they act on the other. Where a
 * state would pass too quickly to be checked, the test holds it by pausing transitions or leaving
 * a request unanswered.
 */
import { comment, expect, firstPost, test } from './fixtures';

const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };

for (const [device, options] of [
  ['a desktop', {}],
  ['a phone', phone],
] as const) {
  test(`a new member can find every part of the app on ${device}`, async ({ signIn }) => {
    const isPhone = device === 'a phone';
    const ines = await signIn('ines', options);
    await ines.goto('/');
    // On a desktop this does nothing, so the same steps run on both devices. A phone needs it
    // again whenever an earlier step has closed the menu.
    const openMenu = async () => {
      if (isPhone) await ines.getByRole('button', { name: 'Menu', exact: true }).click();
    };
    const menu = ines.getByRole('navigation');

    await openMenu();
    if (isPhone) {
      // Back closes the menu even on the first page, where it would otherwise leave the app.
      await ines.goBack();
      await expect(menu).toBeHidden();
      await openMenu();
    }
    await ines.getByPlaceholder('Find Rooms').fill('photo');
    // An array has to match the items in number and order, so the filter must leave exactly one
    // room, followed by Show All.
    await expect(menu.getByRole('listitem')).toHaveText([/Photo Wall/, 'Show All']);
    await menu.getByRole('link', { name: 'Photo Wall' }).click();
    await expect(ines.getByRole('heading', { name: 'Photo Wall' })).toBeVisible();

    await openMenu();
    await menu.getByRole('button', { name: 'Show All' }).click();
    await menu.getByRole('link', { name: 'Photo Wall' }).hover();
    await menu.getByRole('button', { name: 'Add Photo Wall to favorites' }).click();
    await expect(ines.getByText('Photo Wall was added to your favorites')).toBeVisible();
    await expect(menu.getByRole('button', { name: 'Remove Photo Wall from favorites' })).toBeAttached();
    if (isPhone) await ines.goBack();

    await ines.getByRole('button', { name: 'New post' }).click();
    await expect(ines.getByRole('complementary').getByRole('tab', { name: 'Private' })).toBeVisible();
    // Back has to close the drawer without leaving the room, which the check of the heading below
    // confirms.
    if (isPhone) await ines.goBack();
    else await ines.getByRole('complementary').getByRole('button', { name: 'Close' }).click();
    await expect(ines.getByRole('complementary')).toBeHidden();
    await expect(ines.getByRole('heading', { name: 'Photo Wall' })).toBeVisible();

    await ines.getByRole('button', { name: 'My account' }).click();
    await ines.getByRole('menuitem', { name: 'Sign out' }).click();
    await expect(ines.getByRole('button', { name: 'Log In' })).toBeVisible();
  });
}

test('the keyboard reaches the page, the menu and its links; favorites sync across devices', async ({
  signIn,
}) => {
  const [ines, atHome] = [await signIn('ines'), await signIn('ines')];
  await Promise.all([ines.goto('/'), atHome.goto('/')]);
  // Keys pressed before the page has rendered would find nothing to focus, so the test waits for a
  // link of the menu first.
  await ines.getByRole('link', { name: 'Drafts' }).waitFor();

  await ines.keyboard.press('Tab');
  await ines.keyboard.press('Enter');
  await expect(ines.getByRole('main')).toBeFocused();

  // A collapsed menu opens on keyboard focus too.
  await ines.getByRole('button', { name: 'Unpin menu' }).press('Enter');
  // The next Tab stop after the link is its favorites button, so Enter adds Drafts there. The
  // other page proves it, as its button has to change without a reload.
  await ines.getByRole('link', { name: 'Drafts' }).focus();
  await ines.keyboard.press('Tab');
  await ines.keyboard.press('Enter');
  const added = { name: 'Remove Drafts from favorites' };
  await expect(atHome.getByRole('button', added)).toBeAttached();

  await ines.getByRole('link', { name: 'Drafts' }).focus();
  await ines.keyboard.press('Enter');
  await expect(ines).toHaveURL('/posts?status=draft');
  await expect(ines.getByRole('link', { name: 'Drafts' })).toHaveAttribute('aria-current', 'page');

  // Listening starts before the click, because the new tab could open before a later call began to
  // wait.
  const opened = ines.context().waitForEvent('page');
  await ines
    .getByRole('link', { name: 'Calendar', exact: true })
    .first()
    .click({ modifiers: ['ControlOrMeta'] });
  await expect(await opened).toHaveURL('/calendar');
});

test('panes keep the width they were dragged to, and a list keeps its scroll position', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  const edge = ines.getByRole('separator', { name: 'List width' });
  // Text selected during one drag would be dragged by the next.
  for (const [by, width] of [
    [-40, '360'],
    [90, '450'],
  ] as const) {
    // The edge is measured in each round because the previous drag moved it. The expected widths
    // imply a start at 400: 40 to the left gives 360, then 90 to the right gives 450. The 5 pixels
    // of vertical movement must not count.
    const { x, y } = (await edge.boundingBox()) ?? { x: 0, y: 0 };
    await ines.mouse.move(x + 4, y + 40);
    await ines.mouse.down();
    await ines.mouse.move(x + 4 + by, y + 45, { steps: 5 });
    await ines.mouse.up();
    await expect(edge).toHaveAttribute('aria-valuenow', width);
  }

  const posts = ines.getByRole('list', { name: 'Posts' }).getByRole('link');
  const [, title = ''] = (await posts.last().innerText()).split('\n');
  // A locator is evaluated again at each use. The title keeps it on the same post, even if the
  // list grows and another post becomes the last one.
  const list = posts.filter({ hasText: title }).last();
  await list.scrollIntoViewIfNeeded();
  await ines.mouse.wheel(0, 1);
  const place = await list.boundingBox();
  // Two pages are opened, so it takes two steps back to return to the list. The width is checked
  // in between, on a different page.
  await ines.getByRole('navigation').getByRole('link', { name: 'Notifications' }).click();
  await ines.getByRole('navigation').getByRole('link', { name: 'Bookmarks' }).click();
  await expect(edge).toHaveAttribute('aria-valuenow', '450');
  await ines.goBack();
  await ines.goBack();
  await expect(list).toBeInViewport();
  // The post may land less than 60 pixels from its old place in either direction: after 400, a
  // place at 430 passes and one at 470 fails.
  expect(Math.abs(((await list.boundingBox())?.y ?? 0) - (place?.y ?? 0))).toBeLessThan(60);
});

test('a pane that was widened on a desktop still fits on a tablet', async ({ signIn }) => {
  const ines = await signIn('ines', { viewport: { width: 700, height: 900 } });
  // Runs before the page's own scripts, so the app finds these widths when it starts. In a window
  // of 700 pixels, a drawer of 850 can't fit, and a list of 600 would leave only 100 for the rest.
  await ines.addInitScript(() => {
    localStorage.setItem('list-pane-desktop-width', '600');
    localStorage.setItem('right-drawer-width-add-post', '850');
  });
  await ines.goto('/');
  const edge = await ines.getByRole('separator', { name: 'List width' }).boundingBox();
  expect(edge?.x).toBeLessThan(420);
  await ines.getByRole('button', { name: 'New post' }).click();
  await expect(ines.getByRole('complementary').getByRole('tab', { name: 'Post' })).toBeInViewport({
    ratio: 1,
  });
});

test('on a phone, a list stays open while it is filtered, even after a post was opened', async ({
  signIn,
}) => {
  const ines = await signIn('ines', phone);
  await ines.goto('/');
  await firstPost(ines).click();
  await expect(ines).toHaveURL(/posts\/\d+$/);
  // The reload drops what the app held in memory, so Back has to work without it.
  await ines.reload();
  await ines.getByRole('button', { name: 'Back' }).click();
  await ines.getByRole('switch', { name: 'Show only unread' }).check();
  // The address still contains the post, so it can't tell which pane is shown. The Menu button is
  // checked for that.
  await expect(ines).toHaveURL(/posts\/\d+\?unread=1/);
  await expect(ines.getByRole('button', { name: 'Menu', exact: true })).toBeVisible();
});

test('on a phone, the details stay hidden while Back slides in the list, and the next post can be opened during that time', async ({
  signIn,
}) => {
  const ines = await signIn('ines', phone);
  await ines.goto('/');
  const posts = ines.getByRole('list', { name: 'Posts' }).getByRole('link');
  await posts.first().click();
  await expect(ines.getByRole('button', { name: 'Back' })).toBeVisible();
  // Holds each slide just before its end.
  await ines.evaluate(() =>
    document.addEventListener('transitionrun', ({ target, propertyName }) => {
      // The event bubbles, so one listener on the document is enough. Transitions of other
      // properties run on undisturbed.
      if (propertyName !== 'transform' || !(target instanceof Element)) return;
      for (const slide of target.getAnimations()) {
        slide.pause();
        slide.currentTime = 300;
      }
    }),
  );
  await ines.goBack();
  const welcome = ines.getByText('Welcome to Harbour & Pine');
  await welcome.waitFor({ state: 'attached' });
  // Playwright counts an element with opacity 0 as visible, so the browser is asked instead, with
  // opacity taken into account.
  expect(await welcome.evaluate((text) => text.checkVisibility({ opacityProperty: true }))).toBe(false);

  const [, title = ''] = (await posts.nth(1).innerText()).split('\n');
  await posts.nth(1).click();
  const heading = ines.getByRole('article').getByRole('heading', { name: title });
  await expect(heading).toBeInViewport();
  expect(await heading.evaluate((text) => text.checkVisibility({ opacityProperty: true }))).toBe(true);
});

test('on a phone, a post keeps its scroll position after a comment', async ({ signIn }) => {
  const ines = await signIn('ines', { viewport: phone.viewport });
  await ines.goto('/');
  await firstPost(ines).click();
  await comment(ines, 'On my way');
  await expect(ines.getByRole('article', { name: 'Ines Moreau' }).getByText('On my way')).toBeVisible();
  expect((await ines.getByRole('article').first().boundingBox())?.x).toBe(0);
});

test('the welcome message is shown until the member has read it', async ({ signIn }) => {
  const ines = await signIn('ines');
  // The real settings pass through with one value changed. The route also applies to the reloads,
  // so at the end only the member's stored answer can keep the message hidden.
  await ines.route('**/app_settings.json', async (route) => {
    const response = await route.fetch();
    const settings = await response.json();
    settings.app_settings.show_redesign_training = 1;
    await route.fulfill({ response, json: settings });
  });
  const welcome = ines.getByText('Welcome to the latest version of Harbour & Pine');
  await ines.goto('/');
  await expect(welcome).toBeVisible();
  // Escape hides the message just for now: after the reload, its button must be there to click.
  await ines.keyboard.press('Escape');
  await expect(welcome).toBeHidden();

  await ines.reload();
  // A reload could cancel a request that is still running, so the test waits for its response
  // first.
  const stored = ines.waitForResponse('**/graphql?op=SetUserClientTutorialSettings');
  await ines.getByRole('button', { name: 'Got it' }).click();
  await stored;
  await ines.reload();
  // A page that is still empty doesn't show the message either, so the test waits for content
  // before it checks.
  await expect(ines.getByRole('main').getByRole('link').first()).toBeVisible();
  await expect(welcome).toBeHidden();
});

test('the menu shows which chat partners are online', async ({ signIn }) => {
  const [ines, tomas] = [await signIn('ines'), await signIn('tomas')];
  await ines.goto('/');
  const conversation = ines.getByRole('link', { name: 'Tomas Lindqvist' });
  await expect(conversation.getByRole('img', { name: 'Offline' })).toBeAttached();
  await tomas.goto('/');
  await expect(conversation.getByRole('img', { name: 'Online' })).toBeAttached();
});

test('in dark mode the page is dark before its settings have loaded', async ({ signIn }) => {
  const ines = await signIn('ines', { colorScheme: 'dark' });
  await ines.goto('/');
  await firstPost(ines).waitFor();
  // This handler neither answers nor continues the request, so the settings never arrive. The
  // first visit came before it and could load them normally.
  await ines.route('**/app_settings.json*', () => undefined);
  await ines.reload({ waitUntil: 'commit' });
  await expect(ines.getByRole('status')).toHaveCSS('color', 'rgb(255, 255, 255)');
});
