/*
 * Browser tests that write posts in the real composer and compare the result with what the server
 * has. One session types in the composer, while a second session of the same member reads the
 * server or edits as another device. Faults are switched on between these steps to delay or lose
 * responses. Since saving runs in the background, expectations about the server are often polled
 * until they hold.
 */
import { announceSessionChange } from 'app/_helpers/auth/sessionChange';
import { AddPost, AddPostType } from 'app/_views/AddPost';
import { useResumeDrafts } from 'app/graphql/hooks/posts/drafts/useResumeDrafts';
import { PUBLISH_POST } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { UPDATE_PRIVATE_POST_DRAFT } from 'app/graphql/hooks/posts/mutations/useUpdatePrivatePostDraft';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { type Colleague, type Organisation, test } from 'app/testing/organisation';
import { pastePicture } from 'app/testing/pastePicture';
import { simulateFaults } from 'app/testing/simulateFaults';
import { useLocation } from 'react-router';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';

/** Shows the path of the page behind the composer. */
const Path = () => useLocation().pathname;

/** Opens the composer with a discussion folder selected. */
async function compose(organisation: Organisation) {
  const { client, wrapper } = await organisation.signIn('ines');
  // Loads the signed-in user before rendering, so that the test doesn't depend on when this query
  // finishes.
  await client.query({ query: GET_USER });
  // The room has a name, so the picker shows it at once and the test can start with the folder.
  const preFilledPost = { room: { id: 1, name: 'Harbour Office' } };
  const page = await render(
    <>
      <AddPost preFilledPost={preFilledPost} />
      <Path />
    </>,
    { wrapper },
  );
  await page.getByRole('combobox', { name: 'Folder' }).click();
  await page.getByRole('option', { name: 'News' }).click();
  await expect.element(page.getByRole('textbox', { name: 'Title' })).toBeVisible();
  // Waits for the real editor, which replaces a plain placeholder.
  await expect.element(page.getByRole('toolbar')).toBeVisible();
  return page;
}

/** Finds the member's post with this title, published or among their drafts. */
async function find({ run }: Colleague, type: 'home' | 'drafts', title: string) {
  const { getPostList } = await run(GET_POST_LIST, { input: postListInput({ type: PostListType[type] }) });
  // Comparing the beginning finds 'Tea' although the server stores the ampersand behind it
  // encoded. Posts without a title don't match.
  return getPostList.postList.filter(({ content }) => content.title?.startsWith(title));
}

test.for([
  { server: 'takes three seconds', delay: () => 3000 },
  {
    server: 'responds out of order or not at all',
    // Up to 1.5 seconds at random, so a later request can be answered before an earlier one.
    delay: () => Math.random() * 1500,
    // Repeats after five requests: 1 is unanswered, 2 and 3 are answered, 4 is lost, 5 is
    // answered, and 6 is unanswered again.
    outcomeOf: (request: number) =>
      (['unanswered', 'answered', 'answered', 'lost', 'answered'] as const)[(request - 1) % 5] ?? 'lost',
  },
])(
  'a post is published once and as written when the server $server',
  { timeout: 60_000 },
  async (faults, { organisation }) => {
    const colleague = await organisation.colleague('ines');
    const page = await compose(organisation);
    // Starts only now, so that opening the composer isn't disturbed.
    simulateFaults(faults);

    await page.getByRole('textbox', { name: 'Title' }).click();
    await userEvent.keyboard('Tea & scones');
    // Waits until the draft exists on the server, so the text and files below are added to a saved
    // post.
    await vi.waitFor(async () => expect(await find(colleague, 'drafts', 'Tea')).toHaveLength(1));
    const text = page.container.querySelector<HTMLElement>('[contenteditable=true]') as HTMLElement;
    await userEvent.click(text);
    await userEvent.keyboard('One ');
    pastePicture(text);
    await userEvent.keyboard('two ');
    const files = ['a.txt', 'b.txt', 'c.txt'].map((name) => new File([name], name));
    await userEvent.upload(page.container.querySelector('input[type=file]') as HTMLInputElement, files);
    await userEvent.click(text);
    // The click can put the cursor anywhere in the text. End moves it behind the last word, where
    // the expected text continues.
    await userEvent.keyboard('{End}three ');
    pastePicture(text);
    await userEvent.keyboard('four');

    await vi.waitFor(
      async () => {
        // Tries again every second, because uploads can fail and publishing can be refused until
        // they are done. A missing button is skipped, and a disabled one ignores the click.
        for (const name of ['Retry upload', 'Publish']) {
          for (const button of page.getByRole('button', { name }).elements()) (button as HTMLElement).click();
        }
        // Exactly one: a second post from the repeated clicks would fail here.
        expect(await find(colleague, 'home', 'Tea')).toHaveLength(1);
      },
      { timeout: 50_000, interval: 1000 },
    );

    const [post] = await find(colleague, 'home', 'Tea');
    const { getPost } = await colleague.run(GET_POST, { postId: post?.id ?? 0 });
    expect(getPost.content.title).toBe('Tea &amp; scones');
    const { body } = getPost.content.form as { body: { value: string } };
    // Pictures become # before the other tags are removed, so the comparison also covers their
    // position: the first belongs between 'One ' and 'two', the second before 'four'.
    const written = body.value.replace(/<img[^>]*INLINE[^>]*>/g, '#').replace(/<[^>]*>/g, '');
    expect(written.replaceAll('&nbsp;', ' ')).toBe('One #two three #four');
    const { attachments } = getPost.content;
    const names = attachments.map(({ name, inline }) => (inline ? 'picture' : name));
    // Sorted, because the uploads can finish in any order.
    expect(names.sort()).toEqual(['a.txt', 'b.txt', 'c.txt', 'picture', 'picture']);
    // The body must refer to each picture by the id of its attachment. The closing quote keeps id
    // 1 from matching id 12.
    for (const { id, inline } of attachments) if (inline) expect(body.value).toContain(`INLINE_IMAGE:${id}"`);
    expect(await find(colleague, 'drafts', 'Tea')).toEqual([]);
  },
);

test('text written when the session ended is saved for its author and nobody else', async ({
  organisation,
}) => {
  const colleague = await organisation.colleague('ines');
  const page = await compose(organisation);
  // From here on no request gets through, so the title exists only in localStorage.
  const stopFaults = simulateFaults({ outcomeOf: () => 'lost' });
  await page.getByRole('textbox', { name: 'Title' }).fill('Last words');
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).toContain('Last words'));
  announceSessionChange();
  await page.unmount();
  stopFaults();

  const tomas = await organisation.signIn('tomas');
  // Resumes drafts as another member in the same browser, where the author's text is still stored.
  // It must not be sent from this session.
  await tomas.use(useResumeDrafts);
  await tomas.client.query({ query: GET_USER });
  expect(await find(colleague, 'drafts', 'Last words')).toEqual([]);

  const ines = await organisation.signIn('ines');
  await ines.use(useResumeDrafts);
  await vi.waitFor(async () => expect(await find(colleague, 'drafts', 'Last words')).toHaveLength(1));
  // The local copy may go only after the server has the draft, hence this order.
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).not.toContain('Last words'));
});

/** Waits until the server has the complete text. Returns the draft as the member's other device sees it. */
async function openElsewhere({ colleague }: Organisation, title: string) {
  const phone = await colleague('ines');
  await vi.waitFor(async () => expect(await find(phone, 'drafts', title)).toHaveLength(1), 10_000);
  // The draft can appear in the list before its last edits arrive. The local copy disappears once
  // they are saved.
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).not.toContain(title), 10_000);
  const postId = (await find(phone, 'drafts', title))[0]?.id ?? 0;
  return { phone, postId, read: async () => (await phone.run(GET_POST, { postId })).getPost };
}

test("an open composer doesn't overwrite what was published on another device", {
  timeout: 60_000,
}, async ({ organisation }) => {
  const page = await compose(organisation);
  const title = page.getByRole('textbox', { name: 'Title' });
  const publish = page.getByRole('button', { name: 'Publish' });
  await title.fill('Scones');
  const { phone, postId, read } = await openElsewhere(organisation, 'Scones');
  const { getRoom } = await phone.run(GET_ROOM, { roomId: 1 });
  // Differs from the folder selected in the composer, so the last expectation can tell which
  // choice won.
  const folderId = getRoom?.folders.find(({ name }) => name === 'General')?.id;
  await phone.run(PUBLISH_POST, { input: { postId, folderId, content: { title: 'Scones at sea' } } });

  // The composer still treats the post as a draft. Publishing must notice the conflict and offer
  // the other version.
  await title.fill('Scones and jam');
  await publish.click();
  await page.getByRole('button', { name: 'Use this version' }).click();
  await expect.element(title).toHaveValue('Scones at sea');
  // The editor now equals the published post, so this click should only open it, without
  // publishing or editing again.
  await publish.click();
  await expect.element(page.getByText(`/rooms/1/posts/${postId}`)).toBeVisible();
  // Nobody is notified twice.
  expect(await read()).toMatchObject({ content: { title: 'Scones at sea' }, editedTimestamp: 0 });

  await title.fill('Scones and jam');
  // This edit of the published post fails once. The second click must then send it, as the
  // composer has kept the text.
  const stopFaults = simulateFaults({ outcomeOf: () => 'lost' });
  await publish.click();
  await expect.element(page.getByText('Error publishing post.').first()).toBeVisible();
  stopFaults();
  await publish.click();
  await vi.waitFor(async () => expect((await read()).content.title).toBe('Scones and jam'), 10_000);
  expect((await read()).folder?.name).toBe('General');
});

test.for([
  { here: 'nobody', sent: ['Tomas Lindqvist', 'Greta Halloran'] },
  { here: 'Hana, who is added', added: true, sent: ['Tomas Lindqvist', 'Greta Halloran', 'Hana Kobayashi'] },
  { here: 'Tomas, who is removed', removed: 'Tomas Lindqvist', sent: ['Greta Halloran'] },
  {
    here: 'Hana, who is added and removed while the response is lost',
    added: true,
    removed: 'Hana Kobayashi',
    isLost: true,
    sent: ['Tomas Lindqvist', 'Greta Halloran'],
  },
])(
  "a private post isn't sent to recipients who were removed on another device; changed here: $here",
  { timeout: 60_000 },
  async ({ added, removed, isLost, sent }, { organisation }) => {
    const { client, wrapper } = await organisation.signIn('ines');
    await client.query({ query: GET_USER });
    const page = await render(<AddPost type={AddPostType.Private} />, { wrapper });
    const add = async (name: string) => {
      await page.getByRole('combobox', { name: 'To' }).fill(name);
      await page.getByRole('option', { name }).click();
    };
    await add('Tomas Lindqvist');
    await add('Vera Jankovic');
    await page.getByRole('textbox', { name: 'Title' }).fill('Surprise');
    const { phone, postId, read } = await openElsewhere(organisation, 'Surprise');
    const names = async () => (await read()).privatePostRecipients.map(({ displayName }) => displayName);
    const [tomas] = (await read()).privatePostRecipients;
    const greta = (await (await organisation.colleague('greta')).run(GET_USER, {})).getMySettings;

    // These requests do reach the server, as the wait for the added name shows, but the composer
    // never learns that its change was saved.
    const stopFaults = isLost && simulateFaults({ outcomeOf: () => 'unanswered' });
    if (added) await add('Hana Kobayashi');
    if (isLost) await vi.waitFor(async () => expect(await names()).toContain('Hana Kobayashi'), 10_000);
    if (removed) await page.getByRole('button', { name: `Remove ${removed}` }).click();
    if (stopFaults) stopFaults();
    // The other device keeps the first recipient, adds one and drops the second. The composer
    // doesn't know this yet when it publishes.
    const recipientUserIds = [tomas?.id ?? 0, greta?.id ?? 0];
    await phone.run(UPDATE_PRIVATE_POST_DRAFT, { input: { postId, recipientUserIds, recipientEmails: [] } });
    await page.getByRole('button', { name: 'Publish' }).click();
    await vi.waitFor(async () => expect((await read()).draft).toBe(false), 10_000);
    // The result is the other device's list with only the changes made here. Adding one gives
    // three names, removing the first leaves one, and the dropped recipient is absent in every
    // case.
    expect(await names()).toEqual(sent);
  },
);
