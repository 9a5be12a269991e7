/*
 * Exercises plug-ins from both sides: administrators configure them in the plug-in manager, and
 * members see the result in the menu, on the home page and on posts. The tests change the database
 * directly, to prepare settings or to play a second administrator, and compare stored rows with
 * what the pages show. `refuse` fails a single request, so repeating the click shows that the
 * form, switch or dialog has survived the error. In the longer tests the order matters, because
 * later steps use links, tiles and rules that earlier ones saved.
 */
import type { Page } from '@playwright/test';
import { expect, firstPost, test } from './fixtures';

/** Makes the server reject the next request of an operation. */
const refuse = (page: Page, operation: string, message: string) =>
  page.route(`**/graphql?op=${operation}`, (route) => route.fulfill({ json: { errors: [{ message }] } }), {
    times: 1,
  });

/** Long-presses a tile until it can be dragged, and drops it on another one. */
async function dragByTouch(page: Page, name: string, place: string) {
  const tile = (label: string) => page.getByRole('main').getByRole('button', { name: label, exact: true });
  // The point lies 50 pixels right of and below the tile's top left corner, whatever the tile's
  // size. A tile without a box counts as lying at 0, 0.
  const centreOf = async (label: string) => {
    const box = await tile(label).boundingBox();
    return { x: (box?.x ?? 0) + 50, y: (box?.y ?? 0) + 50 };
  };
  // Both points are measured before the touch starts, as tiles can move aside during the drag.
  const [from, to] = [await centreOf(name), await centreOf(place)];
  // Playwright's own touchscreen can only tap, so the touches go through the DevTools protocol,
  // which ties this helper to Chromium.
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  // The tile is marked as pressed once the long press has been recognised. Moving the finger
  // earlier could count as scrolling.
  await expect(tile(name)).toHaveAttribute('aria-pressed', 'true');
  // A stop halfway across, still at the starting height, makes this a movement with several steps
  // instead of one jump.
  await touch('touchMove', { x: (from.x + to.x) / 2, y: from.y });
  await touch('touchMove', to);
  await touch('touchEnd');
  // Waiting for the mark to go away lets the drop finish before the caller clicks anything else.
  await expect(tile(name)).not.toHaveAttribute('aria-pressed');
}

test('an administrator adds a menu link, a home tile, a greeting and terms, and members get them on their next visit', async ({
  signIn,
  platform,
}) => {
  // Starting from empty options lets the later `toEqual` show exactly what the form saves,
  // including the `location` that the test itself never enters.
  platform.database.run("UPDATE plugins SET options = '{}' WHERE type = 'CalendarDefaultView'");
  // Reads the stored options anew at each call. A missing row counts as empty options, so the
  // comparison fails with a readable difference instead of an exception.
  const optionsOf = (condition: string) =>
    JSON.parse(
      platform.database.one<{ options: string }>(`SELECT options FROM plugins WHERE ${condition}`)?.options ??
        '{}',
    );
  const greta = await signIn('greta', { hasTouch: true });
  await greta.goto('/plugin-manager');
  const card = (text: string) => greta.getByRole('main').getByRole('article').filter({ hasText: text });
  const edit = (text: string) => card(text).getByRole('button', { name: 'Edit' }).click();
  // The Edit button returns when the form closes, so waiting for it means that the save has gone
  // through.
  const save = async (text: string) => {
    await card(text).getByRole('button', { name: 'Save' }).click();
    await expect(card(text).getByRole('button', { name: 'Edit' })).toBeVisible();
  };

  await edit('Your own tool');
  await greta.getByText('Show more').click();
  await greta.getByLabel('Link URL').fill('/plugincore/index.php/plugins/roster/start');
  await greta.getByLabel('Route (it will').fill('watch');
  await greta.getByLabel('Is SSO link ?').check();
  await greta.getByLabel('Submit with POST').check();
  await greta.getByRole('combobox', { name: 'Open this link in' }).click();
  await greta.getByRole('option', { name: 'IFrame' }).click();
  await greta.getByLabel('Link name').fill('Watch List');
  // Switching tabs keeps the input.
  await greta.getByRole('tab', { name: 'Redesign Plugins' }).click();
  await greta.getByRole('tab', { name: 'Menu Link Plugins' }).click();
  // The search hides the card while its form is open. Once the search is empty again, the form
  // must still hold the input, which the check of the link name after the refused save proves.
  await greta.getByRole('main').getByRole('textbox', { name: 'Search' }).fill('roster');
  await expect(greta.getByLabel('Link name')).toBeHidden();
  await greta.getByRole('main').getByRole('textbox', { name: 'Search' }).fill('');
  await refuse(greta, 'UpdatePlugin', 'Somebody is mending the links');
  await greta.getByRole('button', { name: 'Save' }).click();
  await expect(greta.getByText('Somebody is mending the links')).toBeVisible();
  await expect(greta.getByLabel('Link name')).toHaveValue('Watch List');
  // Another administrator has changed a different option.
  const ownTool = "description = 'Free for a tool of your own'";
  // The form was opened before this change and doesn't know of it. The save must therefore merge:
  // the check below expects the new title next to this `mobileUrl`.
  platform.database.run(
    `UPDATE plugins SET options = json_set(options, '$.mobileUrl', '/there') WHERE ${ownTool}`,
  );
  // The icon is still uploading.
  await greta.route(/attachments\.json/, async (route) => {
    // Holding the request back for a second keeps the upload running while Save is clicked.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  const icon = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"/>');
  await greta
    .locator('input[type=file]')
    .setInputFiles({ name: 'icon.svg', mimeType: 'image/svg+xml', buffer: icon });
  await expect(greta.getByRole('progressbar', { name: 'Upload' })).toBeVisible();
  // The `iconUrl` expected below can be stored only if saving waits for the upload to finish.
  await greta.getByRole('button', { name: 'Save' }).click();

  // The card is now found by its new title, as the locator searches again at each use.
  const own = card('Watch List');
  const isActive = own.getByRole('switch', { name: 'active' });
  await expect(own.getByRole('button', { name: 'Edit' })).toBeVisible();
  expect(optionsOf(ownTool)).toMatchObject({
    title: 'Watch List',
    mobileUrl: '/there',
    iconUrl: expect.stringContaining('/'),
  });
  // After a refusal, the switch must go back to off, since the server still has the plug-in as
  // inactive. The second click goes through, and the menu shows the link without a reload.
  await refuse(greta, 'SetPluginActive', 'The switch is stuck');
  await isActive.click();
  await expect(greta.getByText('The switch is stuck')).toBeVisible();
  await expect(isActive).not.toBeChecked();
  await isActive.click();
  await expect(greta.getByRole('navigation').getByRole('link', { name: 'Watch List' })).toBeVisible();

  await greta.getByRole('tab', { name: 'Redesign Plugins' }).click();
  await edit('HomeFeedApps');
  await greta.getByRole('button', { name: 'Remove Photo Wall' }).click();
  // Dropping the guide on the calendar puts it in front, which is the order that Ines finds on her
  // home page at the end.
  await dragByTouch(greta, 'Harbour Guide', 'Calendar');
  // The menu link saved above becomes a tile here. Ines opens it at the end, which covers its
  // whole way from form to iframe.
  await greta.getByPlaceholder('type to search...').fill('watch');
  await greta.getByRole('option', { name: 'Watch List' }).click();
  await save('HomeFeedApps');

  await edit('CalendarDefaultView');
  await greta.getByRole('textbox', { name: 'Room ID' }).fill('5');
  await save('CalendarDefaultView');
  expect(optionsOf("type = 'CalendarDefaultView'")).toEqual({ location: 'room', roomId: '5' });

  await edit('HomeBlurb');
  await greta.getByRole('textbox', { name: 'HomeBlurb HTML' }).fill('Ahoy!');
  // Another response for the plug-in arrives while its text is being edited.
  await card('HomeBlurb').getByRole('switch', { name: 'active' }).click();
  // The second click restores the switch to its earlier state. The two responses must not reset
  // the typed greeting, which Ines reads later.
  await card('HomeBlurb').getByRole('switch', { name: 'active' }).click();
  await save('HomeBlurb');

  await edit('TermsAndConditions');
  await greta.getByText('Show security settings').click();
  await greta.getByRole('combobox', { name: 'Who can see this plugin' }).click();
  await greta.getByRole('option', { name: 'Custom user and group mapping' }).click();
  const audience = greta.getByRole('combobox', { name: 'Turn this plugin on for' });
  // Typing a name doesn't select anybody. Saving must stop with a message here, as otherwise the
  // rule would be stored without the member that the administrator had in mind.
  await audience.fill('ines');
  await card('TermsAndConditions').getByRole('button', { name: 'Save' }).click();
  await expect(greta.getByText('Choose “ines” from the list, or delete it.')).toBeVisible();
  await audience.click();
  await greta.getByRole('option', { name: 'Ines' }).click();
  await save('TermsAndConditions');

  const ines = await signIn('ines');
  await ines.goto('/');
  // The refused request must leave the dialog open, so that the same button works a second time.
  await refuse(ines, 'AcceptTermsAndConditions', 'Not yet');
  const accept = ines.getByRole('dialog').getByRole('button', { name: 'Accept' });
  await accept.click();
  await expect(ines.getByText('Not yet')).toBeVisible();
  await accept.click();
  await expect(ines.getByText('Ahoy!')).toBeVisible();
  // The pattern leaves out other tiles, and comparing with a list checks both number and order.
  const tiles = ines.getByRole('main').getByRole('link', { name: /^(Calendar|Harbour Guide)$/ });
  await expect(tiles).toHaveText(['Harbour Guide', 'Calendar']);
  await ines.getByRole('main').getByRole('link', { name: 'Watch List' }).click();
  await expect(ines.frameLocator('iframe').getByText('Signed on as Ines')).toBeVisible();
});

test('a save keeps what another administrator has changed since the form was opened', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  const BLURB = "type = 'HomeBlurb'";
  // A function, because the rule is read several times and has to be current each time.
  const rule = () => database.all(`SELECT security, included, excluded FROM plugins WHERE ${BLURB}`);
  const [everybody, ines, zofia] = [
    { type: 'group', id: 1 },
    { type: 'user', id: 1 },
    { type: 'user', id: 29 },
  ];
  // Values are stored as JSON. This suits the lists, but would put quotes around a plain word, so
  // `security` is set with a statement of its own below.
  const set = (column: string, value: unknown, condition = BLURB) =>
    database.run(`UPDATE plugins SET ${column} = ? WHERE ${condition}`, JSON.stringify(value));
  database.run(`UPDATE plugins SET security = 'custom' WHERE ${BLURB}`);
  set('included', [everybody]);
  const greta = await signIn('greta');
  await greta.goto('/plugin-manager');
  await greta.getByRole('tab', { name: 'Redesign Plugins' }).click();
  const card = (type: string) => greta.getByRole('main').getByRole('article').filter({ hasText: type });
  const blurb = card('HomeBlurb');
  await blurb.getByRole('button', { name: 'Edit' }).click();
  await blurb.getByText('Show security settings').click();
  await blurb.getByRole('combobox', { name: 'except for:' }).fill('Zofia');
  await greta.getByRole('option', { name: 'Zofia' }).click();
  // The form is already open and holds Zofia as an unsaved exception, while the database now has
  // Ines. Writing the form's list as it stands would drop Ines.
  set('excluded', [ines]);

  // Without the current rule, Ines would see it again.
  await refuse(greta, 'GetAllPlugins', 'The rules are being mended');
  await blurb.getByRole('button', { name: 'Save' }).click();
  await expect(greta.getByText('The rules are being mended')).toBeVisible();
  // Saving first asks for the current plug-ins. When that fails, nothing may be written, so the
  // stored exception is still Ines alone.
  expect(rule()).toMatchObject([{ excluded: JSON.stringify([ines]) }]);
  await blurb.getByRole('button', { name: 'Save' }).click();
  await expect(blurb.getByRole('button', { name: 'Edit' })).toBeVisible();
  // The merged list has the form's own addition first and then the other administrator's: Zofia,
  // then Ines.
  const excluded = JSON.stringify([zofia, ines]);
  expect(rule()).toMatchObject([{ security: 'custom', included: JSON.stringify([everybody]), excluded }]);

  const apps = card('HomeFeedApps');
  await apps.getByRole('button', { name: 'Edit' }).click();
  await apps.getByRole('button', { name: 'Remove Photo Wall' }).click();
  const [calendar, guide] = [
    { t: 'link', id: 'calendar' },
    { t: 'link', id: 'harbourGuide' },
  ];
  // The other administrator leaves out Photo Wall too and puts the guide first. The form's only
  // change is the same removal, so saving it must leave this list exactly as it is.
  set('options', [guide, calendar], "type = 'HomeFeedApps'");
  await apps.getByRole('button', { name: 'Save' }).click();
  await expect(apps.getByRole('button', { name: 'Edit' })).toBeVisible();
  const options = JSON.stringify([guide, calendar]);
  expect(database.all("SELECT options FROM plugins WHERE type = 'HomeFeedApps'")).toMatchObject([
    { options },
  ]);
});

test('a pending post can be approved on its page, and posts print without the layout around them', async ({
  signIn,
  platform,
}) => {
  // Gives undefined when no row matches, which the test uses below to show that no post is pending
  // any more.
  const idOf = (sql: string) => platform.database.one<{ id: number }>(sql)?.id;
  const waiting = idOf('SELECT id FROM posts WHERE pending');
  const greta = await signIn('greta');
  await greta.addInitScript(() => {
    // Replaces the print dialog, which a test can't read. The text of the document being printed
    // goes to the parent's body, so it can be checked there even if the printing happens in an
    // iframe; in the top window, the parent is the window itself.
    window.print = () => window.parent.document.body.setAttribute('data-printed', document.body.textContent);
  });
  await greta.goto(`/posts/${waiting}`);
  const approve = greta.getByRole('button', { name: 'Approve post' });
  await refuse(greta, 'ApprovePost', 'The room is closed');
  await approve.click();
  await expect(greta.getByText('The room is closed')).toBeVisible();
  await approve.click();
  // After the approval, the address gains the post's room, so /posts/7 would become something like
  // /rooms/3/posts/7.
  await expect(greta).toHaveURL(new RegExp(`/rooms/\\d+/posts/${waiting}$`));
  expect(idOf('SELECT id FROM posts WHERE pending')).toBeUndefined();

  const rule = platform.database.one<{ id: number; title: string }>(
    "SELECT id, title FROM posts WHERE type = 'policy' AND NOT draft AND NOT deleted",
  );
  await greta.goto(`/posts/${rule?.id}`);
  await greta.getByRole('button', { name: 'Print' }).click();
  await expect(greta.locator('body')).toHaveAttribute('data-printed', new RegExp(rule?.title ?? ''));
  // "My apps" belongs to the layout around the post, so it must be missing from the printed text.
  await expect(greta.locator('body')).not.toHaveAttribute('data-printed', /My apps/);
});

test.describe('broken plug-ins', () => {
  // A `roomIds` of 7 is a number without an `includes` method, which causes this message. The
  // exception applies to this group alone.
  test.use({ allowedConsoleMessages: [/includes is not a function/] });

  test('plug-ins with invalid settings render nothing, and scripts get the settings that their services need', async ({
    signIn,
    platform,
  }) => {
    const set = (type: string, options: unknown) =>
      platform.database.run(
        "INSERT INTO plugins (type, options, active, security) VALUES (?, ?, 1, 'all')",
        type,
        JSON.stringify(options),
      );
    // The menu links stay, because the test later looks for one of them and its icon.
    platform.database.run("DELETE FROM plugins WHERE type != 'MenuLink'");
    for (const type of ['HomeFeedApps', 'HomeBlurb', 'ShowApproval', 'PostShareButton', 'PostPrinter'])
      set(type, { html: 7, roomIds: 7, formId: {} });
    set('InjectableScript', { type: 'intercomChat', intercomAppId: 'harbour' });
    set('InjectableScript', { type: 'googlePixel', pixelId: 'G-1' });
    set('InjectableScript', { type: 'facebookPixel', pixelId: '12' });
    // A pixel without an ID must do nothing: the five scripts lead to four requests, and the queue
    // below has a single `init`.
    set('InjectableScript', { type: 'facebookPixel' });
    set('InjectableScript', {
      type: 'genericUrl',
      url: 'https://counter.example/count.js',
      tagId: 'counter',
    });

    // With an empty icon name and /gone as the image address, the link has to fall back to the svg
    // icon expected below.
    platform.database.run(
      "UPDATE plugins SET options = json_set(options, '$.iconName', '', '$.iconUrl', '/gone') WHERE type = 'MenuLink'",
    );

    const ines = await signIn('ines');
    const scripts: string[] = [];
    await ines.route(/intercom|googletagmanager|facebook|counter\.example/, (route) => {
      scripts.push(route.request().url());
      // Each matched address gets this body, so it runs several times. `??=` keeps an existing
      // function and the orders collected so far.
      const body = 'window.Intercom ??= (...order) => (window.orders ??= []).push(order);';
      return route.fulfill({ contentType: 'text/javascript', body });
    });
    await ines.goto('/posts');
    await firstPost(ines).click();
    // The comment button shows that the post still renders in spite of the broken plug-ins around
    // it.
    await expect(
      ines
        .getByRole('article')
        .getByRole('button', { name: /^Comment/ })
        .first(),
    ).toBeVisible();
    const link = ines.getByRole('navigation').getByRole('link', { name: 'Shift Planner' });
    await expect(link.locator('svg')).toBeVisible();
    // The scripts can load in any sequence, so the addresses are sorted before the comparison.
    await expect
      .poll(() => scripts.toSorted())
      .toEqual([
        'https://connect.facebook.net/en_US/fbevents.js',
        'https://counter.example/count.js',
        'https://widget.intercom.io/widget/harbour',
        'https://www.googletagmanager.com/gtag/js?id=G-1',
      ]);
    const heard = () =>
      ines.evaluate(() => {
        const { orders, dataLayer, fbq } = window as unknown as {
          orders: [string, { email?: string }?][];
          dataLayer: ArrayLike<unknown>[];
          fbq: { queue: unknown[] };
        };
        // Just the first item of each entry is compared, because 'js' usually comes with the
        // current time.
        const tag = dataLayer.map((order) => order[0]);
        // No administrator has configured this one.
        return { chat: orders, tag, pixel: fbq.queue, screen: typeof window.Upscope };
      });
    await expect.poll(heard).toMatchObject({
      chat: [['boot', { app_id: 'harbour', email: expect.stringContaining('ines') }]],
      tag: ['js', 'config'],
      pixel: [
        ['init', '12'],
        ['track', 'PageView'],
      ],
      screen: 'function',
    });
  });
});

test("a room's links lead to the member's own posts there and to posts that mention them", async ({
  signIn,
  platform,
}) => {
  // Changes one post in the room, the first that the inner query finds. `author` is the end of an
  // SQL comparison: '= 1' picks a post by Ines, '!= 1' one by somebody else.
  const change = (values: string, author: string) =>
    platform.database.run(
      `UPDATE posts SET ${values} WHERE id = (
         SELECT id FROM posts WHERE member_id ${author} AND NOT (draft OR deleted OR archived)
         AND room_id = (SELECT id FROM rooms WHERE name = 'Repairs & Supplies'))`,
    );
  change("title = 'A wobbly bench'", '= 1');
  // The post has another author, so it can't appear among Ines's own posts, and the two links
  // can't pass with the same result.
  change(`title = 'A bench for Ines', mentions = '[{"user_id":1,"alias":"ines"}]'`, '!= 1');
  const ines = await signIn('ines');
  for (const [link, title] of [
    ['View posts you created', 'A wobbly bench'],
    ['View posts where you were mentioned', 'A bench for Ines'],
  ] as const) {
    await ines.goto('/');
    await ines.getByRole('navigation').getByRole('link', { name: 'Repairs & Supplies' }).click();
    await ines.getByRole('link', { name: link }).click();
    await expect(ines.getByRole('tabpanel').getByText(title)).toBeVisible();
    // The active filter names the member, which shows that the list is narrowed and doesn't
    // contain the title by chance.
    await expect(ines.getByText(/^(Members|Mentions): Ines Moreau$/)).toBeVisible();
  }
});
