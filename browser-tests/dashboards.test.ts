/*
 * Drives the training dashboards and the task list in a real browser and compares what members see
 * with the data behind it. Several tests keep a page open while data changes elsewhere, through
 * direct SQL or through a colleague on the API, and then wait for that page to catch up without a
 * reload. Others record or replace the dashboard request itself, to check what the page asks for
 * and what it shows when the answer fails. Each test works on its own copy of the sample data, so
 * these changes don't reach other tests.
 */
import type { Page } from '@playwright/test';
import { colleague, expect, test } from './fixtures';

/**
 * List items can be nested, and an outer item also contains the text of its inner ones. The first
 * match in document order is therefore the outermost row.
 */
const row = (page: Page, text: string) => page.getByRole('listitem').filter({ hasText: text }).first();

test('a course administrator sees who is behind, down to the lesson, live and as an emailed report', async ({
  signIn,
  platform,
}) => {
  const greta = await signIn('greta');
  await greta.goto('/training');
  await expect(greta.getByText('Safety at Sea')).toBeVisible();
  await greta.getByRole('tab', { name: 'Learners' }).click();
  await greta.getByRole('tab', { name: 'Incomplete' }).click();
  await greta.getByRole('textbox', { name: 'Search' }).fill('ines');
  const ines = row(greta, 'Ines Moreau');
  // This count has to come before the row is unfolded, because the lessons inside it are list
  // items too.
  await expect(greta.getByRole('main').getByRole('listitem')).toHaveCount(1);
  await ines.getByRole('button', { name: 'Show courses' }).click();
  await expect(ines.getByText('2 of 8 completed (25%)')).toBeVisible();
  await ines.getByRole('button', { name: 'Show lessons' }).first().click();
  const lessons = ines.getByRole('listitem');
  await expect(lessons).toHaveCount(8);
  await expect(lessons.getByTitle('Completed')).toHaveCount(2);

  // Finds the first lesson without a "Completed" mark by its title. The row's text has five
  // characters in front of the title, which slice(5) drops; the rest must equal the title in the
  // database exactly, or no lesson is found.
  const lesson = platform.database.one<{ id: number; field_id: number }>(
    `SELECT posts.id, form_fields.id AS field_id FROM posts JOIN form_fields ON form_fields.form_id = posts.form_id
     WHERE posts.type = 'training' AND form_fields.type = 'viewer_input' AND title = ? LIMIT 1`,
    (
      await lessons
        .filter({ hasNot: greta.getByTitle('Completed') })
        .first()
        .innerText()
    ).slice(5),
  );
  // Ines answers through the API, so Greta's open page can only learn of it from the server.
  await colleague(platform, 'ines').run(
    'mutation ($input: SetViewerInputInput!) { setViewerInput(input: $input) { id } }',
    { input: { postId: lesson?.id, formFieldId: lesson?.field_id, value: 1 } },
  );
  await expect(lessons.getByTitle('Completed')).toHaveCount(3);
  // 3 of 8 is 37.5%, which is shown rounded up to 38%.
  await expect(ines.getByText('3 of 8 completed (38%)')).toBeVisible();

  await greta.getByRole('button', { name: 'Email me the list' }).click();
  await greta.getByRole('textbox', { name: 'Email address' }).press('Enter');
  await expect(greta.getByText('Your report is being prepared.')).toBeVisible();
  await greta.goto('/development/mails');
  // The emailed row must already count the lesson completed a moment ago: 3 of 8, not 2.
  await expect(greta.getByText('"Safety at Sea","Ines Moreau","3","8"')).toBeVisible();
});

test('an expanded row stays expanded while rows above it leave the list', async ({ signIn, platform }) => {
  const greta = await signIn('greta');
  await greta.goto('/training');
  await greta.getByRole('tab', { name: 'Learners' }).click();
  const rows = greta.getByRole('main').getByRole('listitem');
  // Takes the first line with a space in it, which skips one-word lines in the row. It must match
  // the display name, as the SQL below looks the member up by it.
  const leaver = (await rows.first().innerText()).split('\n').find((line) => / /.test(line));
  // This is the eleventh row. Once the first one leaves it becomes the tenth, so its expanded
  // state has to follow the member and not the position.
  await rows.nth(10).getByRole('button', { name: 'Show courses' }).click();
  const unfolded = greta.getByRole('button', { name: 'Hide courses' });
  await expect(unfolded).toBeVisible();
  platform.database.run(
    'DELETE FROM room_members WHERE member_id = (SELECT id FROM members WHERE display_name = ?)',
    leaver ?? '',
  );
  await colleague(platform, 'tomas').publish('Something new');
  await expect(greta.getByText(leaver ?? '', { exact: true })).toBeHidden();
  await expect(unfolded).toBeVisible();
});

test('members are found by profile; the latest input wins, and removed rows disappear', async ({
  signIn,
}) => {
  const greta = await signIn('greta');
  // Collects the filter of each dashboard request in the order sent. The listener is added before
  // the page opens, so the first request is included.
  const asked: string[] = [];
  greta.on('request', (request) => {
    if (!request.url().includes('op=GetTrainingDashboard')) return;
    asked.push(request.postDataJSON().variables.input.filterString);
  });
  await greta.goto('/training');
  await greta.getByRole('tab', { name: 'Learners' }).click();
  await greta.getByRole('button', { name: 'Filter by profile' }).click();
  await greta.getByRole('button', { name: 'Add a filter' }).click();
  await greta.getByRole('combobox', { name: 'Profile field' }).click();
  await greta.getByRole('option', { name: 'Department' }).click();
  await greta.getByRole('textbox', { name: 'Department' }).fill('Boat yard');
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await expect(greta.getByText('No results')).toBeVisible();
  // The filter travels form-encoded, so the space in "Boat yard" becomes a plus sign.
  expect(asked).toContain('department=Boat+yard');

  await greta.getByRole('button', { name: 'Filter by profile 1' }).click();
  // The new text is followed at once by the removal of the filter, so a late update for "Ferries"
  // must not replace the result of the removal.
  await greta.getByRole('textbox', { name: 'Department' }).fill('Ferries');
  await greta.getByRole('button', { name: 'Remove: Department' }).click();
  await expect(greta.getByText('Anouk Visser')).toBeVisible();
  await greta.getByRole('button', { name: 'Confirm' }).click();
  await expect(greta.getByRole('button', { name: 'Filter by profile', exact: true })).toBeVisible();
  // Only the last request shows which input won; an earlier one may have had an empty filter as
  // well.
  await expect.poll(() => asked.at(-1)).toBe('');
});

test('a completed task leaves the list of open tasks', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await ines.getByRole('button', { name: '2 tasks for you' }).click();
  const tasks = ines.getByRole('main').getByRole('listitem');
  await expect(tasks).toHaveCount(2);
  const title = 'Test the loudspeakers at the Gull’s Rest';
  await tasks.filter({ hasText: title }).getByRole('button').click();
  await ines.getByRole('button', { name: 'completed' }).click();
  await ines.getByRole('button', { name: 'Close' }).click();
  await expect(tasks).toHaveCount(1);
  await ines.getByRole('combobox', { name: 'Status' }).click();
  await ines.getByRole('option', { name: 'Completed' }).click();
  // Both words occur in the title, but apart and partly in other case, so the search has to match
  // them separately.
  await ines.getByRole('textbox', { name: 'Find in this list' }).fill('loudspeakers gull');
  await expect(tasks.filter({ hasText: title }).last()).toBeVisible();
});

test.describe('without a response', () => {
  // The browser logs each failed response as an error, which would otherwise fail the test at its
  // end.
  test.use({ allowedConsoleMessages: [/Failed to load resource/] });

  test('a dashboard shows an error instead of zeros, and recovers once the server responds', async ({
    signIn,
  }) => {
    const ines = await signIn('ines');
    await ines.route(/op=GetTrainingDashboard/, (route) => route.fulfill({ status: 500 }));
    await ines.goto('/mytraining');
    const main = ines.getByRole('main');
    await expect(main.getByRole('button', { name: 'Try again' })).toBeVisible();
    // These two checks also pass on a page that is still loading. They mean something only after
    // "Try again" is visible.
    await expect(main.getByText('0', { exact: true })).toBeHidden();
    await expect(main.getByText('No results')).toBeHidden();
    await ines.unroute(/op=GetTrainingDashboard/);
    await main.getByRole('button', { name: 'Try again' }).click();
    await expect(main.getByText('Safety at Sea')).toBeVisible();
  });
});
