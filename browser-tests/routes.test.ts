/*
 * Opens a list of addresses on a wide light screen and on a narrow dark one, and looks for
 * accessibility barriers on each page. One signed-in page is kept for the whole list and moved by
 * the app's own router, without reloading. Barriers are collected by address and compared at the
 * end, so one run reports those of all pages.
 */
import { findBarriers } from './findBarriers';
import { expect, findRoom, test } from './fixtures';

for (const [colorScheme, device, width] of [
  ['light', 'a wide screen', 1400],
  ['dark', 'a phone', 390],
] as const) {
  test(`every page opens on ${device} in ${colorScheme} mode without accessibility violations`, async ({
    signIn,
    platform,
  }) => {
    // The limit is five minutes, because a single test goes through the whole list and scans each
    // page.
    test.setTimeout(300_000);
    const room = findRoom(platform, 'All Hands');
    const chat = findRoom(platform, 'Birthday Cake');
    const page = await signIn('support', {
      colorScheme,
      reducedMotion: 'reduce',
      viewport: { width, height: 900 },
    });
    await page.goto('/');

    const found: Record<string, string[]> = {};
    // The second entry is the URL where the address should end up, and defaults to the address
    // itself. With room 5, /loops/5/posts has to end at /rooms/5.
    for (const [address, place = address] of [
      ['/'],
      ['/notifications'],
      ['/posts?status=draft'],
      ['/subscribed'],
      [`/rooms/${room}`],
      [`/rooms/${room}/members`],
      [`/rooms/${chat}/chat`],
      ['/rooms/new'],
      [`/rooms/${room}/edit`],
      ['/bookmarks/0/posts'],
      ['/featured_posts'],
      ['/private_posts'],
      ['/search', '/search?adv_sort_relevance=1&'],
      ['/tasks'],
      ['/mytraining'],
      ['/training'],
      ['/calendar'],
      ['/engagementanalytics'],
      ['/membermanagement'],
      ['/menuEditor'],
      ['/collection/harbourGuide'],
      ['/support'],
      ['/plugin-manager'],
      ['/branding'],
      ['/platform'],
      ['/forms'],
      ['/shift-planner'],
      // Old paths and paths that don't exist.
      [`/loops/${room}/posts`, `/rooms/${room}`],
      ['/created/customizeicons'],
      ['/nowhere?x=1', '/'],
    ] as const) {
      // If the router is missing, the optional calls do nothing and the URL check that follows
      // fails.
      await page.evaluate((to) => window.ZELTO?.appRouter?.navigate?.(to, { trigger: true }), address);
      await expect(page).toHaveURL(place);
      await expect(page.getByRole('main').locator(':scope > *').first()).toBeVisible();
      // The scan has to see the finished page, not its loading state.
      await expect(page.getByRole('main').getByText('Loading', { exact: true })).toHaveCount(0);
      const barriers = await findBarriers(page);
      if (barriers.length > 0) found[address] = barriers;
    }
    // This message belongs to the last address in the list, so that entry has to stay last.
    await expect(page.getByText('Route not found: "/nowhere?x=1." Redirected home.')).toBeVisible();
    expect(found).toEqual({});
  });
}
