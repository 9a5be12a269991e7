/*
 * Checks how members respond to events, tasks and lessons, first through direct mutations and then
 * through pages on a slowed connection. The tests write the state they need straight into the
 * database, act as one or more members, and compare what the pages and the database show.
 * prepareEvent rewrites an existing calendar event instead of inserting one, so consecutive calls
 * in a test normally reset the same post. An answer therefore has to be settled before the next
 * call.
 */
import type { Page } from '@playwright/test';
import { colleague, expect as expectSoon, findPost, findRoom, test } from './fixtures';
import { slowNetwork } from './slowNetwork';

/** On a slow network, every step takes longer. */
const expect = expectSoon.configure({ timeout: 30_000 });
// Triples the configured time limit of each test here, because a single expectation may already
// wait for 30 seconds.
test.slow();
test.use({ allowedConsoleMessages: [/Failed to load resource/] });

const PHONE = { viewport: { width: 390, height: 800 }, isMobile: true, hasTouch: true };

type Platform = Parameters<typeof colleague>[0];

const button = (member: Page, name: string) => member.getByRole('button', { name, exact: true });

interface EventPlan {
  /**
   * Zero is a real value and makes the event full from the start. Leaving it out removes the
   * limit.
   */
  seats?: number;
  /** Hours until the event begins. It lasts one hour. */
  hours?: number;
  lockout?: boolean;
}

/** Creates an event without responses. */
function prepareEvent({ database }: Platform, { seats, hours = 200, lockout = false }: EventPlan) {
  // The cast drops the case of no match, so without such an event the destructuring throws right
  // here.
  const { id } = database.one<{ id: number }>(
    `SELECT posts.id FROM posts JOIN rooms ON rooms.id = room_id WHERE rooms.name = 'Company Calendar'
     AND posts.type = 'event' AND NOT archived ORDER BY created DESC`,
  ) as { id: number };
  // Earlier responses would take up seats and blur the counts that the tests expect.
  database.run('DELETE FROM responses WHERE post_id = ?', id);
  // Times are in whole seconds. With hours = -2 the event began two hours ago and ended one hour
  // ago.
  const start = Math.floor(Date.now() / 1000) + hours * 3600;
  const dates = { start_datetime: start, end_datetime: start + 3600, allDayChecked: false, lockout };
  // json_patch merges into the stored fields, so other keys survive. A null in the patch deletes
  // its key, which is how an event without seats loses an earlier max_responses; seats = 0 is
  // stored as "0" instead.
  database.run(
    `UPDATE posts SET fields = json_patch(fields, ?) WHERE id = ?`,
    JSON.stringify({
      event_datetime: { value: dates },
      viewer_input: { value: { max_responses: seats === undefined ? null : String(seats) } },
    }),
    id,
  );
  return id;
}

test("the platform rejects responses that are late or from members who weren't asked", async ({
  platform,
}) => {
  const { database } = platform;
  const { run } = colleague(platform, 'ines');
  // Looks up the viewer_input field of the post's form and answers it as ines. A refused answer
  // rejects the promise, which the expectations below depend on.
  const answer = (postId: number, value: string) => {
    const field = database.one<{ id: number }>(
      `SELECT form_fields.id FROM form_fields JOIN posts USING (form_id)
       WHERE posts.id = ? AND form_fields.type = 'viewer_input'`,
      postId,
    );
    return run('mutation ($input: SetViewerInputInput!) { setViewerInput(input: $input) { id } }', {
      input: { postId, formFieldId: field?.id, value },
    });
  };
  // Hides the imported helper of the same name within this test: it takes an SQL condition instead
  // of a title, and returns 0 if nothing matches.
  const findPost = (condition: string) =>
    database.one<{ id: number }>(`SELECT id FROM posts WHERE ${condition}`)?.id ?? 0;

  await expect(answer(prepareEvent(platform, { hours: -2 }), 'Attending')).rejects.toThrow('is over');
  await expect(answer(prepareEvent(platform, { seats: 0 }), 'Attending')).rejects.toThrow('is full');
  const greta = colleague(platform, 'greta');
  // Member 1 is ines. Both administrator mutations below use this same pair of post and member.
  const ines = { postId: prepareEvent(platform, { seats: 0 }), userId: 1 };
  // Nothing is asserted here, but the test gets past these two calls only if neither is refused,
  // although the event has no seats.
  await greta.run('mutation ($input: AdminCheckInUserInput!) { adminCheckInUser(input: $input) }', {
    input: ines,
  });
  // A mistaken check-in can be undone, even if the event was full.
  await greta.run('mutation ($input: AdminSetViewerInputInput!) { adminSetViewerInput(input: $input) }', {
    input: { ...ines, value: 'Attending' },
  });
  // With lockout, an event 20 hours away still accepts a first response, while taking it back is
  // refused.
  const eventId = prepareEvent(platform, { hours: 20, lockout: true });
  await answer(eventId, 'Attending');
  await expect(answer(eventId, 'Not Attending')).rejects.toThrow('no longer cancel');
  // The comma after the 1 matters: without it, a task assigned to member 12 would also count as
  // assigned to member 1 and be passed over.
  const task = findPost(
    `type = 'task' AND fields LIKE '%viewer_input%' AND fields NOT LIKE '%"user_id":1,%'`,
  );
  await expect(answer(task, 'Completed')).rejects.toThrow('Only the members who were asked');
  const course = findPost("title = 'Your certificate'");
  await expect(answer(course, '1')).rejects.toThrow('other posts first');
});

test('when two members want the last seat, one gets it and both are told', async ({ signIn, platform }) => {
  const eventId = prepareEvent(platform, { seats: 1 });
  const members = [await signIn('ines', PHONE), await signIn('hana')];
  for (const member of members) {
    await member.goto(`/posts/${eventId}`);
    await expect(member.getByText('1 seat remaining')).toBeVisible();
    // A page is slowed only after it has shown the free seat, so both members click while their
    // page still offers it.
    await slowNetwork(member, 1000);
  }
  // Clicking in parallel lets the two requests compete. One after the other, the second page might
  // already know that the event is full.
  await Promise.all(members.map((member) => button(member, 'Attending').click()));
  await expect(async () => {
    // Reduces a member's page to a pair: the pressed state of the button and the number of "full"
    // messages. The short timeout turns a missing button into 'gone' quickly instead of using up
    // the time for retries.
    const told = members.map(async (member) => [
      await button(member, 'Attending')
        .getAttribute('aria-pressed', { timeout: 100 })
        .catch(() => 'gone'),
      await member.getByText('This event is full.').count(),
    ]);
    // Either member may win, so the pairs are sorted. Sorting compares them as text, which puts
    // 'gone,1' before 'true,0'.
    expect((await Promise.all(told)).sort()).toEqual([
      ['gone', 1],
      ['true', 0],
    ]);
  }).toPass();
  expect(platform.database.all('SELECT value FROM responses WHERE post_id = ?', eventId)).toHaveLength(1);
});

test('a course of three lessons, one with a video, can be completed on a phone', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  // Gives one row for each required attachment, sorted by file name from the end of the alphabet.
  const lessons = database.all<{ id: number; file: string }>(
    `SELECT posts.id, name AS file FROM posts JOIN attachments ON post_id = posts.id AND required
     WHERE room_id = ? ORDER BY name DESC`,
    findRoom(platform, 'Service School'),
  );
  const open = lessons.slice(0, 3);
  // Guards the test data: the steps below need exactly one video, followed by two documents.
  expect(open.map(({ file }) => file.split('.').pop())).toEqual(['webm', 'pdf', 'pdf']);
  for (const { id } of lessons) {
    // Forgets what member 1 has viewed, so the required material has to be opened again.
    database.run(
      'DELETE FROM attachment_views WHERE member_id = 1 AND attachment_id IN (SELECT id FROM attachments WHERE post_id = ?)',
      id,
    );
    // The three open lessons get '0' and the others '1', the value that isCompleted looks for. The
    // course then depends on just these three.
    database.run(
      'INSERT OR REPLACE INTO responses VALUES (?, 1, ?, 0, 0)',
      id,
      open.some((lesson) => lesson.id === id) ? '0' : '1',
    );
  }
  const ines = await signIn('ines', PHONE);
  await slowNetwork(ines, 500);
  // A missing response and one with another value both count as not completed.
  const isCompleted = (postId: number) =>
    database.one("SELECT 1 FROM responses WHERE post_id = ? AND member_id = 1 AND value = '1'", postId) !==
    undefined;
  const courseId = findPost(platform, 'Your certificate');
  await ines.goto(`/posts/${courseId}`);
  await expect(button(ines, 'Complete the prerequisites first')).toBeVisible();

  for (const { id, file } of open) {
    await ines.goto(`/posts/${id}`);
    await button(ines, 'Please complete required material').click();
    if (file.endsWith('webm')) await button(ines, 'Play').click();
    else {
      // The wait is set up before the click, since a response that came earlier would be missed.
      // It is awaited before the preview closes.
      const document = ines.waitForResponse((response) => response.url().endsWith(file));
      await button(ines, 'Preview').click();
      await document;
      await button(ines, 'Close').click();
    }
    // A double click doesn't take it back.
    await ines.getByText('Mark as Completed').dblclick();
    await expect(ines.getByRole('checkbox', { name: 'Completed', exact: true })).toBeChecked();
    // The checkbox may change before the server has stored the response, and the next navigation
    // could cut off a request still under way.
    await expect.poll(() => isCompleted(id)).toBe(true);
  }
  await ines.goto(`/posts/${courseId}`);
  await ines.getByRole('checkbox', { name: 'Mark as Completed' }).check();
  await expect.poll(() => isCompleted(courseId)).toBe(true);
  // After reloading, the state has to come from the server rather than from the page's memory.
  await ines.reload();
  await expect(ines.getByRole('checkbox', { name: 'Completed', exact: true })).toBeChecked();
});

test('an administrator finds one of 5,000 members, corrects their response and sends the others a reminder', async ({
  signIn,
  platform,
}) => {
  const { database } = platform;
  const eventId = prepareEvent(platform, { seats: 3000 });
  // Half of the 5,000 attend, which leaves 3,000 - 2,500 = 500 seats.
  addCrew(platform, eventId, 5000);
  const mails = () => database.all<{ recipient: string; text: string }>('SELECT * FROM mails');
  const greta = await signIn('greta');
  const names: string[] = [];
  // Attached before the first navigation, so no request for the statistics escapes it. URLs that
  // don't match add nothing to the list.
  greta.on('request', (request) => names.push(...(request.url().match(/op=getPostViewerInputStats$/) ?? [])));
  await greta.goto(`/posts/${eventId}`);
  const panel = greta.getByRole('region', { name: 'Admin Event Panel' });
  await expect(panel).toBeVisible();
  await slowNetwork(greta, 500);
  await expect(greta.getByText('500 seats remaining')).toBeVisible();
  await expect(button(greta, 'Attending 2500')).toBeVisible();
  // The counts above were shown without a request for the statistics.
  expect(names).toEqual([]);

  await button(greta, 'Manage attendees').click();
  // 4711 is odd, so addCrew gave this member no response. Setting one moves the counts from 500 to
  // 499 seats and from 2500 to 2501 attending.
  await greta.getByRole('textbox', { name: 'Find an attendee' }).fill('crew 4711');
  await greta.getByRole('combobox', { name: 'Status of Crew 4711' }).click();
  await greta.getByRole('option', { name: 'Attending', exact: true }).click();
  await expect(greta.getByText('499 seats remaining')).toBeVisible();
  await button(greta, 'Close').click();
  await expect(button(greta, 'Attending 2501')).toBeVisible();

  await button(greta, 'Email CSV').click();
  const submit = button(greta, 'Submit');
  await expect(submit).toBeVisible();
  await expect(async () => {
    // The report can be requested again if the response was lost.
    if (await submit.isVisible()) await submit.click({ timeout: 500 });
    await expect(submit).toBeHidden({ timeout: 3000 });
  }).toPass();
  // The report has to list the corrected response along with the 2,500 from addCrew.
  expect(mails()[0]?.text.match(/"Attending"/g)).toHaveLength(2501);

  await greta.unrouteAll({ behavior: 'wait' });
  // Submitting may have been repeated above, so the number of mails is measured rather than
  // assumed to be one.
  const reports = mails().length;
  const unanswered = panel.getByRole('button', { name: /No Response/ });
  // Keeps just the digits, so a label such as "No Response 2,519" gives 2519.
  const total = Number((await unanswered.textContent())?.replace(/\D/g, ''));
  await unanswered.click();
  await button(greta, 'Notify all').click();
  await expect(greta.getByText(`${total} members will be notified again.`)).toBeVisible();
  // The first click merely announces the number of recipients; mails may go out only after the
  // second.
  expect(mails()).toHaveLength(reports);
  await button(greta, 'Notify all').click();
  await expect(greta.getByText('Everyone who hasn’t responded has been notified')).toBeVisible();
});

/** Adds members to the event's room; half of them attend. */
function addCrew({ database }: Platform, eventId: number, total: number) {
  // One transaction covers all 12,500 inserts for a crew of 5,000. Committing them one by one
  // would be much slower.
  database.transaction(() => {
    for (let place = 0; place < total; place += 1) {
      const name = `Crew ${place}`;
      const id = database.run(
        `INSERT INTO members (username, email, password, display_name, first_name, last_name, alias)
         VALUES (?, ?, '', ?, 'Crew', ?, ?)`,
        name,
        `${place}@harbourpine.example`,
        name,
        String(place),
        name,
      );
      database.run(
        'INSERT INTO room_members (room_id, member_id) SELECT room_id, ? FROM posts WHERE id = ?',
        id,
        eventId,
      );
      // Even places attend and odd ones stay without a response, which the search for a member
      // above relies on.
      if (place % 2 === 0)
        database.run("INSERT INTO responses VALUES (?, ?, 'Attending', 0, 0)", eventId, id);
    }
  });
}
