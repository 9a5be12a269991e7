/*
 * Tests the chat from the composer to the server's database, which chatNamed reads directly to
 * compare what was stored with what the screens show. Many tests steer the timing: a route waits
 * for a promise that the test resolves later, so that typing, a double click or a deletion happens
 * at a known moment. Others cut the connection, send messages as a colleague or insert them into
 * the database. Checks that depend on the server or on rendering are mostly polled, since the page
 * and the database change some time after a key press.
 */
import type { Page, Route } from '@playwright/test';
import { colleague, expect, findRoom, firstPost, test } from './fixtures';
import { connectionOf } from './slowNetwork';

/**
 * Looks the room up once, while texts and unread query the database at each call, so they can be
 * polled.
 */
function chatNamed(platform: Parameters<typeof colleague>[0], name: string) {
  const { database } = platform;
  const id = findRoom(platform, name);
  const messages = 'SELECT content FROM chat_messages WHERE room_id = ? ORDER BY id';
  // Counts the messages after the member's mark in the same room. With the mark at message 7 and
  // messages 6 to 9 in the room, 8 and 9 are unread, so the total is 2. Without a mark, the join
  // finds no rows and the total is 0.
  const unread = `SELECT count(*) AS total FROM chat_messages JOIN chat_marks USING (room_id)
    WHERE room_id = ? AND chat_marks.member_id = 1 AND chat_messages.id > message_id`;
  return {
    id,
    address: `/rooms/${id}/chat`,
    /** The messages on the server, oldest first. */
    texts: () =>
      database.all<{ content: string }>(messages, id).map(({ content }) => content.replace(/<[^>]*>/g, '')),
    /** How many Ines hasn't read. */
    unread: () => database.one<{ total: number }>(unread, id)?.total,
  };
}

const composer = (member: Page) => member.getByRole('textbox', { name: 'type your message...' });

/**
 * Reads what is on the page at this moment without waiting, so it has to be polled when messages
 * may still arrive.
 */
const shownTexts = (member: Page) => member.locator('.chat-message p').allTextContents();

async function say(member: Page, text: string) {
  await composer(member).fill(text);
  await member.keyboard.press('Enter');
}

/** Interrupts the connection repeatedly. Returns the function that stops it. */
function shake({ cut, mend }: Awaited<ReturnType<typeof connectionOf>>, every: number) {
  let isOver = false;
  // Starts at once and runs beside the test. With an interval of 1500, the connection is cut after
  // about 1.5 seconds, is back at 2.3 and is cut again at 3.8.
  const shaking = (async () => {
    while (!isOver) {
      await new Promise((over) => setTimeout(over, every));
      await cut();
      await new Promise((over) => setTimeout(over, 800));
      await mend();
    }
  })();
  // The promise resolves once the current round is over. Each round ends with mend, so whoever
  // awaits it gets a working connection back.
  return () => {
    isOver = true;
    return shaking;
  };
}

test.describe('on a slow network', () => {
  test.use({ allowedConsoleMessages: [/Failed to load resource|WebSocket connection/] });

  test('messages that four members send at the same time have the same order on every screen', async ({
    signIn,
    platform,
  }) => {
    const MESSAGES = 12;
    const names = ['ines', 'tomas', 'bram', 'finn'];
    const members = await Promise.all(names.map((name) => signIn(name)));
    const [ines, tomas] = members as [Page, Page];
    const line = await connectionOf(tomas);
    const crew = chatNamed(platform, 'Night Ferry Crew');
    await Promise.all(members.map((member) => member.goto(crew.address)));
    for (const member of members) await expect(composer(member)).toBeVisible();
    // This tab shares the member's session but stays on the home page. It shows at the end whether
    // reading in the first tab also clears the unread count here.
    const secondTab = await ines.context().newPage();
    await secondTab.goto('/');

    const stopShaking = shake(line, 1500);
    await Promise.all(
      members.map(async (member, place) => {
        // Each member's messages go out one after the other, while the four members write at the
        // same time. The order between members is therefore open, but each member's own numbers
        // must ascend.
        for (let number = 1; number <= MESSAGES; number++) {
          await say(member, `${names[place]} ${number}`);
          await member.waitForTimeout(100);
        }
      }),
    );
    await stopShaking();

    const total = names.length * MESSAGES;
    // Tells the new messages from those that the room already had by the number at their end, as
    // in "ines 12". Four members with 12 messages each make 48.
    const isNew = (text: string) => / \d+$/.test(text);
    await expect.poll(() => crew.texts().filter(isNew), { timeout: 60_000 }).toHaveLength(total);
    const written = crew.texts().slice(-total);
    for (const name of names) {
      // The order that the server stored is the reference: first each sender's messages must be
      // complete and ascending in it, then every screen must match its end.
      const own = written.filter((text) => text.startsWith(`${name} `));
      expect(own).toEqual(Array.from({ length: MESSAGES }, (_, index) => `${name} ${index + 1}`));
    }
    for (const member of members) {
      await expect(member.getByText(written.at(-1) ?? '', { exact: true })).toBeVisible();
      await expect(member).toHaveTitle('Night Ferry Crew');
      // Only the last messages are rendered.
      await expect.poll(async () => (await shownTexts(member)).slice(-20)).toEqual(written.slice(-20));
    }
    await expect(secondTab.getByRole('link', { name: /^Night Ferry Crew/ })).not.toContainText(/\d/);
  });

  test('a message sent while offline survives a reload and arrives once', async ({ signIn, platform }) => {
    const ines = await signIn('ines');
    const line = await connectionOf(ines);
    const cake = chatNamed(platform, 'Birthday Cake');
    await ines.goto(cake.address);
    await expect(composer(ines)).toBeVisible();
    await line.cut();
    await say(ines, 'I bring the candles');
    await expect(ines.getByText('I bring the candles')).toBeVisible();
    await composer(ines).fill('And who');
    // A message that got through despite the cut would need some time to reach the server. Without
    // the pause, the next check could pass too early.
    await ines.waitForTimeout(500);
    expect(cake.texts()).not.toContain('I bring the candles');

    await line.mend();
    // The page is reloaded right after the connection returns, so both the message and the draft
    // have to survive outside the page's memory. Exactly one copy may be shown afterwards.
    await ines.reload();
    await expect(composer(ines)).toHaveText('And who');
    await expect.poll(() => cake.texts().slice(-1)).toEqual(['I bring the candles']);
    await expect(ines.getByText('I bring the candles')).toHaveCount(1);
  });
});

test('a half-filled chat dialog survives Escape, and the new chat opens once it is created', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  let deliver = () => {};
  // The function given to a promise runs immediately, so deliver is already the real resolver when
  // it is called below.
  const isPressed = new Promise<void>((resolve) => (deliver = resolve));
  // Holds back the code of the dialogs until both clicks are done, so the second click can't land
  // on a dialog that is already open.
  await ines.route('**/assets/dialogs-*', (route) => isPressed.then(() => route.continue()));
  await ines.goto('/');
  const name = ines.getByLabel('Chat name');
  // A double click opens only one dialog.
  await ines.getByRole('button', { name: 'Create chat' }).dblclick();
  deliver();
  await name.fill('Crew');
  // A field that was filled and emptied again holds nothing to lose, so Escape must close the
  // dialog without a question.
  await name.fill('');
  await ines.keyboard.press('Escape');
  await expect(name).toBeHidden();

  await ines.getByRole('button', { name: 'Create chat' }).click();
  await name.fill('Crew');
  await ines.getByRole('dialog').getByRole('combobox').fill('Tomas');
  await ines.getByRole('option', { name: 'Tomas Lindqvist' }).click();
  await ines.keyboard.press('Escape');
  await expect(ines.getByText('Unsaved Content')).toBeVisible();
  // The second Escape answers only the question about unsaved content. The dialog behind it stays
  // open with its input.
  await ines.keyboard.press('Escape');
  await expect(name).toHaveValue('Crew');
  await ines.getByRole('button', { name: 'Confirm' }).click();
  await expect(ines.getByRole('heading', { name: 'Crew' })).toBeVisible();

  // The existing name doesn't count as unsaved input.
  await ines.getByRole('button', { name: 'More', exact: true }).click();
  await ines.getByRole('menuitem', { name: 'Rename chat' }).click();
  const newName = ines.getByLabel('Chat name');
  await expect(newName).toBeFocused();
  await ines.keyboard.press('Escape');
  await expect(newName).toBeHidden();

  // On a phone, the dialog must not open behind the menu.
  await ines.setViewportSize({ width: 390, height: 800 });
  await ines.getByRole('button', { name: 'Menu', exact: true }).click();
  await ines.getByRole('button', { name: 'New direct message' }).click();
  await ines.getByRole('dialog').getByRole('combobox').fill('Chiara');
  await ines.getByRole('option', { name: 'Chiara Fontana' }).click();
  await ines.getByRole('button', { name: 'Confirm' }).click();
  await expect(ines.getByRole('heading', { name: 'Chiara Fontana' })).toBeVisible();
  await expect(ines.getByRole('dialog')).toHaveCount(0);
});

test('a draft stays with its room, and a rejected message returns to the composer before it', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  await ines.goto(chatNamed(platform, 'Birthday Cake').address);
  await composer(ines).fill('For the cake');
  await ines.getByRole('link', { name: /^Night Ferry Crew/ }).click();
  await expect(ines.getByRole('heading', { name: 'Night Ferry Crew' })).toBeVisible();
  await expect(composer(ines)).toHaveText('');
  await ines.getByRole('link', { name: /^Birthday Cake/ }).click();
  await expect(composer(ines)).toHaveText('For the cake');

  let refuse = () => {};
  const isTime = new Promise<void>((resolve) => {
    refuse = resolve;
  });
  // The refusal is held until the member has begun to type the next message. The word is split
  // around it to check that the cursor stays in place: "si" before and "nce" after must still join
  // to "since".
  await ines.route('**/graphql?op=SendChatMessage', async (route) => {
    await isTime;
    await route.fulfill({ json: { errors: [{ message: 'Not now.', path: ['sendChatMessage'] }] } });
  });
  await ines.keyboard.press('Enter');
  await expect(composer(ines)).toHaveText('');
  await ines.keyboard.type('Typed si');
  refuse();
  await expect(ines.getByText('An error occurred when trying to "sendChatMessage".')).toBeVisible();
  await ines.keyboard.type('nce');
  await expect(composer(ines).locator('p')).toHaveText(['For the cake', 'Typed since']);
  await expect(ines.locator('.chat-message').getByText('For the cake')).toHaveCount(0);
});

test('scrolling back to older messages keeps the position until the member sends a message', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  const crew = chatNamed(platform, 'Night Ferry Crew');
  // The page paints before the messages arrive.
  const delay = async (route: Route) => {
    await ines.waitForTimeout(500);
    await route.continue();
  };
  // Only the first request is delayed. The later one for older messages runs at normal speed.
  await ines.route(/op=GetChatMessages/, delay, { times: 1 });
  await ines.goto(crew.address);
  const list = ines.getByRole('list', { name: 'Messages' });
  const groups = list.getByRole('listitem');
  await expect(groups.last()).toBeInViewport();
  // The messages count as read once they are painted, even if the member scrolls up right after.
  await ines.evaluate(
    () => new Promise((painted) => requestAnimationFrame(() => requestAnimationFrame(painted))),
  );
  const read = groups.nth(9);
  // Far enough from the top that older messages don't load.
  const id = await read.evaluate((group) => {
    // The id marks this very element. Once older groups are inserted above it, the tenth group
    // would be a different one, and its position would say nothing about scrolling.
    group.scrollIntoView({ block: 'center' });
    group.id = 'read';
    return group.id;
  });
  const place = async () => Math.round((await ines.locator(`#${id}`).boundingBox())?.y ?? 0);
  // NaN equals no position, so the first round always fails. It takes two equal measurements, half
  // a second apart, before the place counts as settled.
  let before = Number.NaN;
  await expect(async () => {
    const last = before;
    before = await place();
    await ines.waitForTimeout(500);
    expect(before).toBe(last);
  }).toPass();
  await expect.poll(crew.unread).toBe(0);
  const older = ines.waitForResponse(/op=GetChatMessages/);
  // A normal click would first scroll the button into view and so move the list. The dispatched
  // event leaves the position alone.
  await ines.getByRole('button', { name: 'Fetch more' }).dispatchEvent('click');
  await older;
  await expect.poll(() => groups.first().getAttribute('id')).not.toBe(id);
  await ines.waitForTimeout(500);
  await expect.poll(async () => Math.abs((await place()) - before)).toBeLessThanOrEqual(1);

  // The composer becomes taller.
  await composer(ines).fill('one\ntwo\nthree\nfour');
  const tomas = colleague(platform, 'tomas');
  const write = (content: string) =>
    tomas.run('mutation ($input: SendChatMessageInput!) { sendChatMessage(input: $input) { id } }', {
      input: { roomId: crew.id, uuid: content, content },
    });
  await write('<p>Land in sight</p>');
  await expect(list.getByText('Land in sight')).toBeInViewport();
  await expect(ines.getByRole('log')).toHaveText('Tomas Lindqvist: Land in sight');
  // The pointer isn't over the list, so the message only counts as read once the member replies.
  expect(crew.unread()).toBe(1);
  await say(ines, 'At last');
  await expect.poll(crew.unread).toBe(0);

  // An image that grows while it loads must not push the latest message off the screen.
  const size = 'width="300" height="300"';
  // The message gives the image no size, so its height becomes known only when the delayed
  // response arrives. Waiting for more than 200 pixels below makes sure that the list has grown
  // before the position is checked.
  await ines.route('**/pier.svg', async (route) => {
    await ines.waitForTimeout(300);
    const body = `<svg xmlns="http://www.w3.org/2000/svg" ${size}><rect ${size}/></svg>`;
    await route.fulfill({ contentType: 'image/svg+xml', body });
  });
  await write('<p><img alt="The pier" src="/pier.svg"></p>');
  await ines.reload();
  const picture = list.getByRole('img', { name: 'The pier' });
  await expect.poll(async () => (await picture.boundingBox())?.height).toBeGreaterThan(200);
  await expect(picture).toBeInViewport({ ratio: 1 });
});

test('scrolling up reaches the first message, and new messages scroll into view after returning to a chat', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  const crew = chatNamed(platform, 'Night Ferry Crew');
  // Writing to the database directly is much faster than sending 200 messages, and gives the list
  // a long history to scroll through.
  for (let number = 0; number < 200; number++) {
    database.run(
      'INSERT INTO chat_messages (room_id, member_id, uuid, content, created) VALUES (?, ?, ?, ?, ?)',
      ...[crew.id, 2, `${number}`, `Tide ${number}`, number * 600],
    );
  }
  const ines = await signIn('ines');
  await ines.goto(crew.address);
  const list = ines.getByRole('region', { name: 'Messages' });
  await expect(list.getByRole('listitem').last()).toBeInViewport();
  await list.hover();
  // One turn of the wheel can't reach messages that haven't loaded yet. Each round scrolls up
  // again and looks briefly for the text that marks the beginning.
  await expect(async () => {
    await ines.mouse.wheel(0, -5000);
    await expect(list.getByText('~ Showing All Messages ~')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [100] });

  await ines.getByRole('link', { name: /^Birthday Cake/ }).click();
  await expect(ines.getByRole('heading', { name: 'Birthday Cake' })).toBeVisible();
  await ines.getByRole('link', { name: /^Night Ferry Crew/ }).click();
  await composer(ines).click();
  // The second message shows that the list still follows after the first one has made it longer.
  for (const content of ['Land in sight', 'All ashore']) {
    await colleague(platform, 'tomas').run(
      'mutation ($input: SendChatMessageInput!) { sendChatMessage(input: $input) { id } }',
      { input: { roomId: crew.id, uuid: content, content } },
    );
    await expect(list.getByText(content)).toBeInViewport();
    await expect.poll(crew.unread).toBe(0);
  }
});

for (const { what, isSent } of [
  { what: 'a draft', isSent: false },
  { what: 'an unsent message', isSent: true },
]) {
  test(`a chat deleted by another member shows a message and keeps ${what}`, async ({ signIn, platform }) => {
    const ines = await signIn('ines');
    const cake = chatNamed(platform, 'Birthday Cake');
    let allow = () => {};
    const isGone = new Promise<void>((resolve) => {
      allow = resolve;
    });
    // Holds a sent message until the room is gone, so that the server receives it too late. In the
    // draft case nothing is sent, and this route isn't used.
    await ines.route('**/graphql?op=SendChatMessage', async (route) => {
      await isGone;
      await route.continue();
    });
    // The images can't be loaded after this.
    await ines.goto(cake.address, { waitUntil: 'networkidle' });
    await composer(ines).fill('Who brings the');
    if (isSent) await ines.keyboard.press('Enter');
    await colleague(platform, 'ines').run('mutation ($id: Int!) { deleteRoom(roomId: $id) { id } }', {
      id: cake.id,
    });
    await expect(ines.getByRole('heading', { name: "This room isn't available" })).toBeVisible();
    allow();
    await expect(composer(ines)).toHaveText('Who brings the');
  });
}

test('a mention typed before the editor has loaded gets suggestions, and Enter selects one', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines');
  let comes = () => {};
  const isTime = new Promise<void>((resolve) => {
    comes = resolve;
  });
  await ines.route(/EditorTools-.*\.js/, async (route) => {
    await isTime;
    await route.continue();
  });
  await ines.goto(chatNamed(platform, 'Night Ferry Crew').address);
  await expect(composer(ines)).toBeFocused();
  await ines.keyboard.type('@tom');
  comes();
  await expect(ines.getByRole('option', { name: 'Tomas Lindqvist' })).toBeVisible();
  // Enter must pick the suggestion and not send the message, so the composer keeps the completed
  // name.
  await ines.keyboard.press('Enter');
  await expect(composer(ines)).toHaveText('@tomas');
});

test('on a phone, the menu and the file button stay reachable while files upload', async ({
  signIn,
  platform,
}) => {
  const ines = await signIn('ines', { viewport: { width: 390, height: 844 } });
  // The request is never answered, so the uploads stay unfinished for the whole test.
  await ines.route('**/chat.json*', () => undefined);
  await ines.goto(chatNamed(platform, 'Night Ferry Crew').address);
  const files = ['tides.txt', 'ropes.txt', 'gulls.txt'].map((name) => ({
    name,
    mimeType: 'text/plain',
    buffer: Buffer.from(name),
  }));
  for (const _time of ['once', 'again']) {
    await ines.getByRole('button', { name: 'Add attachment' }).click();
    const dialog = ines.getByRole('dialog', { name: 'Add attachment' });
    await dialog.locator('input[type=file]').setInputFiles(files);
    await dialog.getByRole('button', { name: 'Upload' }).click();
    // In the second round the same names are listed twice, so the last match is the one to wait
    // for.
    await expect(ines.getByText('gulls.txt').last()).toBeVisible();
    await expect(composer(ines)).toBeFocused();
  }
  await ines.getByRole('banner').getByRole('button', { name: 'Menu' }).click();
  await ines.getByRole('dialog', { name: 'Menu' }).getByRole('link', { name: 'Home' }).click();
  await expect(firstPost(ines)).toBeVisible();
});

test('a touch screen shows the buttons that remove members from a chat', async ({ signIn, platform }) => {
  const ines = await signIn('ines', { hasTouch: true });
  await ines.goto(chatNamed(platform, 'Birthday Cake').address);
  await ines.getByRole('button', { name: /^Members/ }).tap();
  const remove = ines.getByRole('button', { name: 'Remove from room: Greta Halloran' });
  // A button with opacity 0 would still pass as visible in Playwright, so the opacity itself is
  // checked.
  await expect(remove).toHaveCSS('opacity', '1');
});
