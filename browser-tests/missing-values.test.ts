/*
 * Replaces parts of real GraphQL responses with null on their way to the page and checks that the
 * rest of the page keeps working. Each test registers its changes by operation name through one
 * helper before the page sends the requests concerned. The tests cover reading lists and chats,
 * editing an event and saving a draft.
 */
import type { Page } from '@playwright/test';
import { expect, firstPost, publishPost, test } from './fixtures';
import { FILES } from './slowNetwork';

// biome-ignore lint/suspicious/noExplicitAny: each response has its own shape
type Answer = any;

/** Simulates a tenant whose server returns null for missing values. */
async function change(member: Page, operation: string, leaveOut: (answer: Answer) => void) {
  await member.route(`**/graphql?op=${operation}`, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // The callback changes the parsed data in place; its return value is ignored, and the changed
    // object is what the page receives.
    leaveOut(json.data);
    await route.fulfill({ response, json });
  });
}

// With values missing, the page may log messages that mention null.
test.use({ allowedConsoleMessages: [/null/] });

test('a missing value leaves only its own place on the page empty', async ({ signIn }) => {
  const ines = await signIn('ines');
  await change(ines, 'GetShowHideSettings', (data) => {
    data.getShowHideSettings = null;
  });
  await change(ines, 'GetMyMenu', ({ getMyMenu: { order, menuItems } }) => {
    // The entries of order are keys into menuItems. The first item keeps its entry but loses its
    // children; the second is still named in order but has no entry.
    const [first, second] = order;
    menuItems[first].children = null;
    menuItems[second] = null;
  });
  // Set when the response of the post list passes through, so it is read only after the page has
  // been opened.
  let title = '';
  await change(ines, 'GetPostList', ({ getPostList }) => {
    getPostList.cursor = null;
    getPostList.postList[0].user = null;
    title = getPostList.postList[0].content.title;
    getPostList.postList[1].content.title = null;
  });
  await change(ines, 'GetChatMessages', ({ getChatMessages: { messages } }) => {
    Object.assign(messages.at(-1), { user: null, atoms: null });
    messages.at(-2).content = null;
  });
  await ines.goto('/posts');
  await expect(firstPost(ines)).toContainText(title);
  // The index counts from zero: a fourth post is visible, so the list goes on after the first post
  // without an author and the second without a title.
  await expect(ines.getByRole('list', { name: 'Posts' }).getByRole('listitem').nth(3)).toBeVisible();
  await expect(ines.getByRole('navigation').getByRole('link').first()).toBeVisible();
  await ines.getByRole('link', { name: 'Night Ferry Crew' }).click();
  await expect(ines.getByText('Found it. Thank you!')).toBeVisible();
});

test('a post without a form shows its comments, and an event without a start can be edited', async ({
  signIn,
}) => {
  const greta = await signIn('greta');
  await change(greta, 'GetPost', ({ getPost }) => {
    getPost.content.form.event_datetime.value.start_datetime = null;
  });
  await greta.goto('/rooms/13');
  await greta.getByRole('link', { name: /Open day at the boatyard/ }).click();
  await greta.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await greta.getByLabel('Event Date').fill('02/10/2099');
  // The end has to take over the day entered as the start, although the response had no start.
  await expect(greta.getByRole('textbox', { name: 'to', exact: true })).toHaveValue('02/10/2099');
  await greta.getByRole('button', { name: 'Discard changes' }).click();

  // Playwright asks the route registered last first, and this one answers the request itself. The
  // change registered above no longer applies, so the event has its start again and lacks only the
  // form.
  await change(greta, 'GetPost', ({ getPost }) => {
    getPost.form = null;
  });
  await greta.reload();
  await expect(greta.getByText('I can’t make it, but please take photos.')).toBeVisible();
});

test('a draft keeps everything if the responses to its saves leave values out', async ({ signIn }) => {
  const ines = await signIn('ines');
  for (const operation of ['CreatePostDraft', 'UpdatePostDraft'])
    await change(ines, operation, ({ createPostDraft, updatePostDraft }) => {
      // Each response contains only the field of its own operation, so one function can serve
      // both.
      const post = createPostDraft ?? updatePostDraft;
      // The composer must keep what the member entered and not take over these gaps from the
      // response.
      Object.assign(post, { room: null, folder: null });
      Object.assign(post.content, { title: null, form: null, attachments: null });
    });
  await ines.goto('/rooms/1');
  await ines.getByRole('button', { name: 'New post' }).click();
  const composer = ines.locator('#right-drawer');
  await composer.getByLabel('Folder', { exact: true }).click();
  await ines.getByRole('option', { name: 'News', exact: true }).click();
  await composer.getByLabel('Title').fill('Menu');
  const text = composer.locator('[contenteditable=true]').first();
  for (const word of ['Soup', ' and', ' cake']) {
    await text.press('End');
    // The wait is set up before typing, since a quick response could otherwise be missed. Awaiting
    // it in each round lets a response with gaps arrive before the next word is added.
    const isSaved = ines.waitForResponse(/op=(Create|Update)PostDraft/);
    await ines.keyboard.type(word);
    // Attached in the first round, so that the file also has to outlast the later saves, whose
    // responses list no attachments.
    if (word === 'Soup') await composer.locator('input[type=file]').last().setInputFiles(FILES.slice(0, 1));
    await isSaved;
  }
  await expect(composer.getByLabel('Add a caption: menu.txt')).toBeVisible();
  await publishPost(composer);
  await expect(ines.getByRole('heading', { name: 'Menu' })).toBeVisible();
  await expect(ines.locator('article').getByText('Soup and cake')).toBeVisible();
  await expect(ines.getByText('menu.txt')).toBeVisible();
});
