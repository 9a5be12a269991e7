/*
 * Checks the dashboards for training, tasks, tickets and policies as greta sees them: their
 * counts, filters, live updates and errors. The expected totals, such as 11 of 37, come from the
 * seeded rooms, so changing that data breaks them. Several tests delay, fail or replace requests
 * through routes, which have to be in place before the page asks.
 */
import { colleague, expect, test } from './fixtures';

/**
 * Ids of seeded rooms, used in addresses and queries.
 */
const SEASON_OPENING = 15;
const SAFETY_AT_SEA = 18;
const HOUSE_RULES = 20;
const IT_HELP_DESK = 22;

test('a course administrator finds members who are behind, sees their progress live, and gets a report by email', async ({
  platform,
  signIn,
}) => {
  const greta = await signIn('greta');
  await greta.goto(`/rooms/${SAFETY_AT_SEA}/details?page=training`);
  await expect(greta.getByText('11 of 37 completed')).toBeVisible();
  await greta.getByRole('tab', { name: 'Incomplete' }).click();
  await greta.getByRole('button', { name: 'Filter by profile' }).click();
  const dialog = greta.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Add a filter' }).click();
  await dialog.getByRole('combobox').click();
  await greta.getByRole('option', { name: 'Department' }).click();
  // Part of a department's name is enough for the filter.
  await dialog.getByRole('textbox').fill('kitch');
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  const learner = greta.getByRole('listitem').filter({ hasText: 'Dmitri Sokolov' });
  await learner.getByRole('button', { name: 'Show lessons' }).click();
  // Four of the eight lessons are already done, so the member starts out as incomplete.
  await expect(learner.getByTitle('Completed')).toHaveCount(4);

  const dmitri = colleague(platform, 'dmitri');
  const lessons = platform.database.all<{ id: number; field_id: number }>(
    `SELECT posts.id, form_fields.id AS field_id FROM posts JOIN form_fields ON form_fields.form_id = posts.form_id
     WHERE room_id = ? AND posts.type = 'training' AND form_fields.type = 'viewer_input'`,
    SAFETY_AT_SEA,
  );
  // Answers every lesson, including those already completed. The last open one turns the learner
  // into a finished one.
  for (const { id, field_id } of lessons) {
    await dmitri.run('mutation ($input: SetViewerInputInput!) { setViewerInput(input: $input) { id } }', {
      input: { postId: id, formFieldId: field_id, value: 1 },
    });
  }
  // The page isn't reloaded: the count rises from 11 to 12 and the member drops out of the
  // filtered list while it is open.
  await expect(greta.getByText('12 of 37 completed')).toBeVisible();
  await expect(learner).toBeHidden();

  await greta.getByRole('button', { name: 'Email me the list' }).click();
  // The locator is evaluated again at each use, so it now finds the dialog for the report.
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(greta.getByText('Your report is being prepared')).toBeVisible();
  const mails = async () => (await fetch(`${platform.appOrigin}/development/mails`)).text();
  // The mails are read as HTML, where the quotes of the CSV are escaped. The row says that 8 of 8
  // lessons are completed.
  await expect.poll(mails).toContain('&quot;Dmitri Sokolov&quot;,&quot;8&quot;,&quot;8&quot;');
});

test('completing a task in its dialog removes it from the list and updates the counts', async ({
  signIn,
}) => {
  const greta = await signIn('greta');
  // Without live events.
  await greta.routeWebSocket(/./, () => undefined);
  await greta.goto(`/rooms/${SEASON_OPENING}/details?page=tasks`);
  await expect(greta.getByText('10 of 12 tasks completed')).toBeVisible();
  const task = greta.getByRole('button', { name: 'Wash the flags' });
  await task.click();
  const dialog = greta.getByRole('dialog');
  // The mutation is still in flight when the dialog closes.
  await greta.route(/op=Publish/, async (route) => {
    // Half a second is meant to outlast the click on "Close", so the update has to survive the
    // dialog.
    await greta.waitForTimeout(500);
    await route.continue();
  });
  await dialog.getByRole('button', { name: 'completed', exact: true }).click();
  await dialog.getByRole('button', { name: 'Close' }).click();
  // No live event can bring the new count, so it has to follow from the page's own requests.
  await expect(greta.getByText('11 of 12 tasks completed')).toBeVisible();
  await expect(task).toBeHidden();
});

test('switching rooms resets the folder filter of the task list', async ({ signIn }) => {
  const greta = await signIn('greta');
  // Goes through the menu because loading an address would start the page afresh and reset the
  // filter anyway.
  const visit = (name: string) => greta.getByRole('navigation').getByRole('link', { name }).click();
  await greta.goto('/');
  // Visited once in advance, so that the later return meets whatever the page has kept from this
  // room.
  await visit('Dry Dock 2027');
  await expect(greta.getByText(/tasks completed/)).toBeVisible();
  await visit('Season Opening');
  await expect(greta.getByText('10 of 12 tasks completed')).toBeVisible();
  // The room's list next to it has a folder filter too.
  const folder = greta.getByRole('combobox', { name: 'Folder' }).last();
  await folder.click();
  await greta.getByRole('option', { name: 'To Do' }).click();

  const asked: string[] = [];
  // Attached after the filter was chosen, so it records just the requests that follow, including
  // those caused by switching.
  greta.on('request', (request) => {
    if (request.url().includes('GetRoomTaskDashboard')) asked.push(request.postData() ?? '');
  });
  await visit('Dry Dock 2027');
  await expect(greta.getByText('10 of 12 tasks completed')).toBeHidden();
  await expect(folder).toHaveText('All');
  // Without a recorded request, the check below would pass on an empty text.
  await expect.poll(() => asked.length).toBeGreaterThan(0);
  expect(asked.join()).not.toContain('folder_id_i');
});

test('a help desk count links to exactly its tickets, whatever their form', async ({ signIn, platform }) => {
  // Gathers tickets of every form in one room, so a link that covers a single form would find too
  // few.
  platform.database.run("UPDATE posts SET room_id = ? WHERE type = 'ticketing'", IT_HELP_DESK);
  const greta = await signIn('greta');
  await greta.goto(`/rooms/${IT_HELP_DESK}/details?page=helpdesk`);
  await greta.getByRole('tab', { name: 'Last 30 days' }).click();
  const row = greta.getByRole('button', { name: 'Waiting for Response' });
  // Reads the number at the end of the row. If there is none, the result is NaN and the comparison
  // below fails.
  const count = Number((await row.innerText()).match(/\d+$/)?.[0]);
  await row.click();
  // The link has to carry over the period of the tab, or the search could find older tickets too.
  await expect(greta).toHaveURL(/search\?.*days_back=30/);
  // An exact match respects case, so the lower-case "response" tells these labels from the
  // button's.
  await expect(greta.getByText('Waiting for response', { exact: true })).toHaveCount(count);
});

test("policy counts that fail to load aren't shown as zero", async ({ signIn }) => {
  const greta = await signIn('greta');
  // The error comes with status 200, so the page can't recognise it by the status alone.
  await greta.route(/op=GetPolicyDashboard/, (route) =>
    route.fulfill({ json: { errors: [{ message: 'Nobody can count today.' }] } }),
  );
  await greta.goto(`/rooms/${HOUSE_RULES}/details?page=policy`);
  const retry = greta.getByRole('button', { name: 'Try again' });
  // Wait for the failure first: while loading, the absence of zeros would prove nothing.
  await expect(retry).toBeVisible();
  await expect(greta.getByText('0', { exact: true })).toHaveCount(0);
  await expect(greta.getByText('0 of 0')).toBeHidden();
  await greta.unrouteAll();
  await retry.click();
  // This zero is a real count from the server, unlike the one that had to stay hidden.
  await expect(greta.getByText('0 of 5 policies accepted by everyone')).toBeVisible();
});

test("values missing from the server's response count as zero", async ({ signIn }) => {
  const greta = await signIn('greta');
  const cursor = { __typename: 'ListCursor', page: 1, lastId: 0, hasMore: false };
  // Each entry holds a page, the field it asks for and an incomplete answer. As a constant, it
  // keeps a separate type for each position.
  const answers = [
    [
      `/rooms/${HOUSE_RULES}/details?page=policy`,
      'getPolicyDashboard',
      { users: null, progress: {}, cursor },
    ],
    [`/rooms/${IT_HELP_DESK}/details?page=helpdesk`, 'getHelpDeskDashboard', { summary: null, status: null }],
    ['/mytraining', 'getTrainingDashboard', { trainingDashboard: { items: [{ id: 1 }] }, cursor }],
  ] as const;
  // In the same order as the answers, since the loop pairs them by position.
  const texts = ['0 of 0 policies', 'There are no open tickets', '0 of 0 courses'];
  for (const [place, [page, field, answer]] of answers.entries()) {
    // Case is ignored because the operation's name in the address may begin with a capital, as in
    // GetPolicyDashboard, while the field doesn't.
    await greta.route(new RegExp(`op=${field}`, 'i'), (route) =>
      route.fulfill({ json: { data: { [field]: answer } } }),
    );
    await greta.goto(page);
    await expect(greta.getByText(texts[place] ?? '')).toBeVisible();
  }
});

test.describe('while a room can’t be loaded', () => {
  test.use({ allowedConsoleMessages: [/Failed to load resource/] });

  // Defines one test per width, for a wide window and a phone.
  for (const width of [1400, 390])
    test(`its settings and pages show an error at ${width} px, and recover`, async ({ signIn }) => {
      const greta = await signIn('greta', { viewport: { width, height: 850 } });
      // The word boundary spares longer names such as GetRoomTaskDashboard, so just the room
      // itself fails to load.
      await greta.route(/op=GetRoom\b/, (route) => route.fulfill({ status: 500 }));
      await greta.goto(`/rooms/${HOUSE_RULES}/details?page=policy`);
      await expect(greta.getByRole('button', { name: 'Try again' }).last()).toBeInViewport();
      await greta.unroute(/op=GetRoom\b/);
      // The test doesn't click "Try again", so the page has to repeat the request by itself.
      await expect(greta.getByText('0 of 5 policies accepted by everyone')).toBeVisible();
    });
});
