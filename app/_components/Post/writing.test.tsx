/*
 * Tests writing a post from the keyboard to the server with a minimal composer in a real browser.
 * Ines types, pastes pictures and attaches files while `troubleServer` delays or fails requests.
 * The results are then read back through a separate colleague connection, so they show what the
 * server holds and not what the editor's cache believes. One test covers publishing on a bad
 * connection, the other covers text that couldn't be saved before the session ended.
 */
import { Button } from 'app/_components/FormElements';
import { announceSessionChange } from 'app/_helpers/auth/sessionChange';
import { usePublishPost } from 'app/graphql/hooks/posts';
import { useResumeDrafts } from 'app/graphql/hooks/posts/drafts/useResumeDrafts';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { type Colleague, test } from 'app/testing/organisation';
import { postsSeenBy } from 'app/testing/posts';
import { troubleServer } from 'app/testing/troubledServer';
import { type ReactNode, useEffect, useState } from 'react';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from './fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostCoverContextProvider } from './fieldTypes/FileAttachments/PostCoverContext';
import {
  PostContextActionType,
  PostContextMode,
  PostContextProvider,
  usePostContextState,
} from './PostContext';
import { PostFormFields } from './PostFormFields';

interface Place {
  roomId: number;
  folderId: number;
  formId: number;
}

/** A composer as small as it can be. */
function Composer({ place }: { place: Place }) {
  return (
    <Editor>
      <NewPost {...place} />
    </Editor>
  );
}

/**
 * The providers are outside `NewPost` because it reads both the editor's state and the uploads
 * from their contexts.
 */
function Editor({ children }: { children: ReactNode }) {
  return (
    <PostContextProvider>
      <PostCoverContextProvider>
        <InFlightAttachmentsContextProvider mode={PostContextMode.add}>
          {children}
        </InFlightAttachmentsContextProvider>
      </PostCoverContextProvider>
    </PostContextProvider>
  );
}

/**
 * Stands in for a full composer: it sets where the post goes, renders the form's fields and shows
 * saving, errors and the published id as text that the tests can wait for.
 */
function NewPost({ roomId, folderId, formId }: Place) {
  const editor = usePostContextState();
  const { dispatch, savingDraft, errorSaving } = editor;
  const { publishPost } = usePublishPost();
  const hasPendingFileUploads = useInFlightAttachments()?.hasPendingFileUploads;
  const [publishedId, setPublishedId] = useState<number>();
  // The editor learns its room, folder and form from these actions, not from properties, so they
  // are sent again if the place changes.
  useEffect(() => {
    dispatch({ type: PostContextActionType.setRoomId, roomId });
    dispatch({ type: PostContextActionType.setFolderAndFormIds, folderId, formId });
  }, [dispatch, roomId, folderId, formId]);

  // Validates, saves the draft, then publishes it, each step only if the one before succeeded. A
  // rejection is swallowed by the button's handler, so the test can simply click again.
  const publish = async () => {
    if (!(await editor.validatePost())) return;
    // Publishing needs the id of a saved draft. Without one the attempt ends here and nothing is
    // published.
    const postId = await editor.createPostDraftByTypeReturnPostId();
    if (!postId) return;
    // Read after the awaits, because `editor` belongs to the render in which the click happened
    // and could miss later changes.
    const { content } = editor.getState();
    const { data } = await publishPost({
      postId,
      content,
      roomId,
      folderId,
      notifyPolicy: editor.notifyPolicy,
    });
    // If the response has no post, the id stays undefined and the "Published" output doesn't
    // appear.
    setPublishedId(data?.publishPost.id);
  };
  return (
    <>
      <PostFormFields formId={formId} roomId={roomId} />
      <Button
        text="Publish"
        disabled={hasPendingFileUploads}
        onClick={() => void publish().catch(() => undefined)}
      />
      {savingDraft && <p>saving</p>}
      {errorSaving && <p>{errorSaving.message}</p>}
      {publishedId && <output aria-label="Published">{publishedId}</output>}
    </>
  );
}

/** Where somebody has posted a discussion. */
async function findPlace(colleague: Colleague): Promise<Place> {
  // The place is taken from an existing discussion, so the tests don't depend on fixed ids.
  const posts = await postsSeenBy(colleague);
  const discussion = posts.find(({ type, room }) => type === 'discussion' && room);
  // If no discussion is found, the query runs with the id 0.
  const { getPost } = await colleague.run(GET_POST, { postId: discussion?.id ?? 0 });
  return {
    roomId: getPost.room?.id ?? 0,
    folderId: getPost.folder?.id ?? 0,
    formId: getPost.form?.id ?? 0,
  };
}

const picture = (name: string) => {
  const png =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  // `atob` returns a string with one character per byte, so the character codes are the file's
  // bytes.
  const bytes = Uint8Array.from(atob(png), (letter) => letter.charCodeAt(0));
  return new File([bytes], name, { type: 'image/png' });
};

/**
 * Sends a paste event with the file directly to the element, without using the system clipboard.
 */
function pasteInto(text: Element, file: File) {
  const clipboardData = new DataTransfer();
  clipboardData.items.add(file);
  // The event has to bubble to reach listeners on the element's ancestors, and be cancelable so
  // that the editor can prevent the browser's own paste.
  text.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
}

// Each case is passed to `troubleServer` as it is. Random delays of up to 1.5 seconds let a later
// request overtake an earlier one.
test.for([
  { name: 'answers after three seconds', delay: () => 3000 },
  { name: 'answers out of order', delay: () => Math.random() * 1500 },
  { name: 'loses every fifth request', failEvery: 5 },
])(
  'a post arrives once and as it was written when the server $name',
  { timeout: 60_000 },
  async (trouble, { organisation }) => {
    const { wrapper } = await organisation.signIn('ines');
    const colleague = await organisation.colleague('ines');
    const place = await findPlace(colleague);
    const page = await render(<Composer place={place} />, { wrapper });
    const title = page.getByRole('textbox', { name: 'Title' });
    await expect.element(title).toBeVisible();
    // The second text box is the body, after the title.
    const text = page.getByRole('textbox').nth(1);
    await expect.element(text).toBeVisible();
    // Trouble starts only once the fields are visible, so loading the form and finding the place
    // aren't affected.
    troubleServer(trouble);

    await title.click();
    await userEvent.keyboard('Tea & scones');
    await text.click();
    await userEvent.keyboard('One ');
    // The picture is pasted between two words without waiting for its upload, so typing goes on
    // while the upload is pending.
    pasteInto(text.element(), picture('first.png'));
    await userEvent.keyboard('two ');
    const files = ['a.txt', 'b.txt', 'c.txt'].map((name) => new File([name], name));
    const chooser = page.container.querySelector<HTMLInputElement>('input[type=file]');
    await userEvent.upload(chooser as HTMLInputElement, files);
    await text.click();
    // The click may put the cursor inside the existing text, so End moves it behind the last word
    // before typing continues.
    await userEvent.keyboard('{End}three ');
    pasteInto(text.element(), picture('second.png'));
    await userEvent.keyboard('four');

    // Acts like a persistent member: each round clicks what can be retried, then Publish, and
    // waits up to 8 seconds for the result. The 50 seconds leave room for about six such rounds
    // and stay below the test's own limit of 60.
    await vi.waitFor(
      async () => {
        // `elements()` gives an empty list when no such button exists, so a round without failed
        // uploads goes straight on to Publish.
        for (const name of ['Retry upload', 'Publish']) {
          for (const button of page.getByRole('button', { name }).elements()) (button as HTMLElement).click();
        }
        await expect.element(page.getByLabelText('Published'), { timeout: 8000 }).toBeVisible();
      },
      { timeout: 50_000 },
    );

    // From here on the published post is checked as the server returns it.
    const postId = Number(page.getByLabelText('Published').element().textContent);
    const { getPost } = await colleague.run(GET_POST, { postId });
    const { body } = getPost.content.form as { body: { value: string } };
    const { attachments } = getPost.content;
    // The server's title is HTML, so the typed "&" comes back escaped.
    expect(getPost.content.title).toBe('Tea &amp; scones');
    // Inline pictures become "#" first, as the next step removes all remaining tags and would take
    // the pictures with them. What is left shows the text and the position of each picture.
    const written = body.value
      .replace(/<img[^>]*INLINE[^>]*>/g, '#')
      .replace(/<[^>]*>/g, '')
      .replaceAll('&nbsp;', ' ');
    expect(written).toBe('One #two three #four');
    // Inline pictures are counted under one common name. The list is sorted because uploads can
    // finish in any order.
    const names = attachments.map(({ name, inline }) => (inline ? 'picture' : name));
    expect(names.sort()).toEqual(['a.txt', 'b.txt', 'c.txt', 'picture', 'picture']);
    // Every inline attachment must be used in the body. The closing quote makes the id match as a
    // whole: without it, 12 would also be found in 123.
    for (const { id, inline } of attachments) if (inline) expect(body.value).toContain(`INLINE_IMAGE:${id}"`);
    const drafts = await colleague.run(GET_POST_LIST, {
      input: postListInput({ type: PostListType.drafts }),
    });
    // Published posts and drafts are searched together, so both a second post and a draft left
    // behind by a repeated attempt would fail the test.
    const all = [...(await postsSeenBy(colleague)), ...drafts.getPostList.postList];
    expect(all.filter(({ content }) => content.title === getPost.content.title)).toHaveLength(1);
  },
);

// Ines writes while no request gets through, her session ends, and Tomas signs in before she
// returns. The order matters: the text has to survive his session without being saved, and be
// saved in hers.
test('what was written when the session ended is saved for its member, and for nobody else', async ({
  organisation,
}) => {
  const colleague = await organisation.colleague('ines');
  const place = await findPlace(colleague);
  // Reads Ines's drafts through her colleague connection, whoever is signed in to the browser at
  // the time.
  const draftTitles = async () => {
    const { getPostList } = await colleague.run(GET_POST_LIST, {
      input: postListInput({ type: PostListType.drafts }),
    });
    return getPostList.postList.map(({ content }) => content.title);
  };
  const ines = await organisation.signIn('ines');
  // Loads the member into this client before anything is written, so it is known whose text it is.
  await ines.client.query({ query: GET_USER });
  const page = await render(<Composer place={place} />, { wrapper: ines.wrapper });
  // With 1, every request fails, so the title can't reach the server while it is being written.
  const mend = troubleServer({ failEvery: 1 });
  await page.getByRole('textbox', { name: 'Title' }).fill('Last words');
  // Waits until a save has been tried and has failed. Ending the session earlier would test a
  // different situation.
  await expect.element(page.getByText('Failed to fetch')).toBeVisible();
  // The session change is announced while the editor is still mounted, and the server is mended
  // only after the editor is gone. So a late save by the editor can't make the test pass.
  announceSessionChange();
  await page.unmount();
  mend();

  const tomas = await organisation.signIn('tomas');
  // Resuming runs in the session of Tomas as well, which gives it the chance to send the text
  // under the wrong member.
  await tomas.use(useResumeDrafts);
  await tomas.client.query({ query: GET_USER });
  expect(await draftTitles()).not.toContain('Last words');

  const again = await organisation.signIn('ines');
  await again.use(useResumeDrafts);
  // Resuming works in the background, so the drafts are polled for up to 5 seconds.
  await vi.waitFor(async () => expect(await draftTitles()).toContain('Last words'), 5000);
  // The text must not be readable in local storage, which every later user of the browser shares.
  expect(JSON.stringify(localStorage)).not.toContain('Last words');
});
