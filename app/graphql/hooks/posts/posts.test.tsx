/*
 * Exercises the post hooks and the GraphQL operations behind them against the organisation that
 * the test fixture supplies. A member from `signIn` renders hooks with `use`, while one from
 * `colleague` sends bare operations with `run`; several tests let one side act and check the
 * effect on the other. Two helpers find a room's folder and publish a post, since posts are
 * addressed by folder. Cache updates and subscription events arrive some time after the call that
 * causes them, so hook results are polled rather than read once.
 */
import { PluginType } from 'app/graphql/hooks/plugins';
import { SET_PLUGIN_INACTIVE } from 'app/graphql/hooks/plugins/mutations/useSetPluginInactive';
import { GET_ALL_PLUGINS } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { LEAVE_ROOM } from 'app/graphql/hooks/rooms/mutations/useLeaveRoom';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { TRACK_USER_VIDEO_VIEW_TIME } from 'app/graphql/hooks/tracking/mutations/useTrackUserVideoViewTime';
import type { Colleague } from 'app/testing/organisation';
import { test } from 'app/testing/organisation';
import { comment, newestPostIn, postsIn, postsSeenBy } from 'app/testing/posts';
import type { ReactNode } from 'react';
import { expect } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import {
  PostListType,
  useAllPostsReadRoomSubscriptions,
  useArchivePost,
  useBookmarkPost,
  useClonePost,
  useCreatePostDraft,
  useCreatePrivatePostDraft,
  useDeletePost,
  useLazyPost,
  usePost,
  usePostList,
  usePostPublishedInRoomSubscription,
  usePostPublishedSubscription,
  usePublishPost,
  usePublishPrivatePost,
  useUnArchivePost,
  useUnBookmarkPost,
  useUpdatePostDraft,
  useUpdatePrivatePostDraft,
} from '.';
import { APPROVE_POST } from './mutations/useApprovePost';
import { ARCHIVE_POST } from './mutations/useArchivePost';
import { CLONE_POST } from './mutations/useClonePost';
import { CREATE_POST_DRAFT } from './mutations/useCreatePostDraft';
import { DELETE_POST } from './mutations/useDeletePost';
import { FEATURE_POST } from './mutations/useFeaturePost';
import { useMarkAllRead } from './mutations/useMarkAllRead';
import { useMarkTrainingCompleted } from './mutations/useMarkTrainingCompleted';
import { PUBLISH_POST } from './mutations/usePublishPost';
import { UN_FEATURE_POST } from './mutations/useUnFeaturePost';
import { PostListRefetchContextProvider, usePostListRefetchContext } from './PostListRefetchContext';
import { GET_POST } from './query/getPost';
import { GET_POST_COMMENTS } from './query/getPostComments';
import { GET_POST_LIST, postListInput } from './query/usePostList';
import { useAllPostsReadHomefeedSubscriptions } from './subscriptions';

/** The room where everybody can write. */
async function folderOf({ run }: Colleague, postId: number) {
  // Goes from the post to its room and from there to the room's first folder. A missing room or
  // folder ends up as id 0, so a failed lookup shows in the operation that uses the id.
  const { getPost } = await run(GET_POST, { postId });
  const roomId = getPost.room?.id ?? 0;
  const { getRoom } = await run(GET_ROOM, { roomId });
  return { roomId, folderId: getRoom?.folders[0]?.id ?? 0 };
}

/**
 * Takes two requests, since publishing needs the id of an existing draft. The post keeps that id
 * when it is published, so the returned value is valid for both.
 */
async function publish(colleague: Colleague, folderId: number, title: string) {
  const { createPostDraft } = await colleague.run(CREATE_POST_DRAFT, {
    input: { folderId, content: { title } },
  });
  await colleague.run(PUBLISH_POST, { input: { postId: createPostDraft.id } });
  return createPostDraft.id;
}

test('a draft is saved, published and visible to colleagues', async ({ organisation }) => {
  const greta = await organisation.colleague('greta');
  const { folderId } = await folderOf(greta, await newestPostIn(greta, 'All Hands'));
  const ines = await organisation.signIn('ines');
  // The hooks share one component, so the list renders again after each mutation. Deleted drafts
  // are filtered out, so a draft counts as gone whether it leaves the list or is just marked as
  // deleted.
  const page = await ines.use(() => ({
    drafts: usePostList({ type: PostListType.drafts }).postList?.filter(({ deleted }) => !deleted),
    ...useCreatePostDraft(),
    ...useUpdatePostDraft(),
    ...usePublishPost(),
    ...useDeletePost(),
  }));
  // Waits until the existing drafts have loaded, so that the new one has to join a list that is
  // already there.
  await expect.poll(() => page.current.drafts?.length).toBeGreaterThan(0);

  // An empty title is fine for a draft. It is refused only when the draft is published.
  const { data } = await page.current.createPostDraft({ folderId, content: { title: '' } });
  const postId = data?.createPostDraft.id ?? 0;
  // The new draft must come first in the list without a refetch by the test.
  await expect.poll(() => page.current.drafts?.[0]?.id).toBe(postId);

  // Checks the structured error, which names the form field at fault, rather than the message
  // text.
  await expect(page.current.publishPost({ postId })).rejects.toMatchObject({
    errors: [{ extensions: { errors: [{ type: 'InvalidFormValue', inputName: 'title' }] } }],
  });
  const form = { body: { value: '<p>Come at noon</p>' } };
  // Fills in what publishing missed, along with the body and tags that the search below relies on.
  await page.current.updatePostDraft({ postId, content: { title: 'Q&A <live>', form, tags: 'crew,fun' } });
  await page.current.publishPost({ postId, notifyPolicy: 'standard' });
  // A list that hasn't loaded would give undefined, so false also proves that the list is there.
  await expect.poll(() => page.current.drafts?.some(({ id }) => id === postId)).toBe(false);

  // Greta gets the title with its HTML characters escaped: `&` has become `&amp;` and `<live>` has
  // become `&lt;live&gt;`.
  const [newest] = await postsSeenBy(greta);
  expect(newest).toMatchObject({ id: postId, draft: false, content: { title: 'Q&amp;A &lt;live&gt;' } });
  // The body has "noon" and the tags have "crew", while the title has neither, so the search must
  // look beyond the title. The first word also differs in case.
  const search = postListInput({ type: PostListType.home, searchValue: 'NOON crew' });
  const found = await greta.run(GET_POST_LIST, { input: search });
  expect(found.getPostList.postList.map(({ id }) => id)).toEqual([postId]);
  // Once published, a post no longer accepts draft updates. Other tests here change published
  // posts through PUBLISH_POST instead.
  await expect(page.current.updatePostDraft({ postId, content: { title: 'Too late' } })).rejects.toThrow(
    'already',
  );

  // This hook takes the post id when it renders, so it can't join the first page, which was
  // rendered before the id was known.
  const copy = await ines.use(() => useClonePost({ postId }));
  const copyId = (await copy.current.clonePost()).data?.clonePost.id ?? 0;
  // A higher id shows that the copy is a post of its own. It also catches the fallback 0 if
  // cloning returned nothing.
  expect(copyId).toBeGreaterThan(postId);
  await page.current.deletePost({ postId: copyId });
  await expect.poll(() => page.current.drafts?.some(({ id }) => id === copyId)).toBe(false);
});

test('only its recipients can see a private post', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => ({
    ...useCreatePrivatePostDraft(),
    ...useUpdatePrivatePostDraft(),
    ...usePublishPrivatePost(),
  }));
  const content = { title: 'Just for you' };
  // A private draft may start without recipients, but publishing it in that state is refused.
  const { data } = await page.current.createPrivatePostDraft({
    recipientUserIds: [],
    recipientEmails: [],
    content,
  });
  const postId = data?.createPrivatePostDraft.id ?? 0;
  await expect(page.current.publishPrivatePost({ postId })).rejects.toThrow('recipient');
  // Leaves out the content and the user ids, and names the recipients by email address alone.
  const saved = await page.current.updatePrivatePostDraft({
    postId,
    recipientEmails: ['tomas@harbourpine.example', 'ana@elsewhere.example'],
  });
  // Compares whole arrays, so the recipients must come back in the order in which they were
  // entered, without extras.
  expect(saved.data?.updatePrivatePostDraft.privatePostRecipients.map(({ email }) => email)).toEqual([
    'tomas@harbourpine.example',
    'ana@elsewhere.example',
  ]);
  await page.current.publishPrivatePost({ postId });

  // Tomas was named only by his address, so his access shows that the address was matched to his
  // account.
  const tomas = await organisation.colleague('tomas');
  expect((await tomas.run(GET_POST, { postId })).getPost.isPrivate).toBe(true);
  // Greta may feature posts in the next test, yet without being a recipient she can't open this
  // one.
  const greta = await organisation.colleague('greta');
  await expect(greta.run(GET_POST, { postId })).rejects.toThrow('have access');
});

test('only members with the right to do so can edit, feature or archive a post', async ({ organisation }) => {
  // The cast turns the array into a tuple, so that the three colleagues aren't possibly undefined.
  // Its order must follow the order of the names.
  const [ines, tomas, greta] = (await Promise.all(
    ['ines', 'tomas', 'greta'].map((name) => organisation.colleague(name)),
  )) as [Colleague, Colleague, Colleague];
  const { folderId } = await folderOf(greta, await newestPostIn(greta, 'Photo Wall'));
  // Greta owns this post, so every attempt by Ines below concerns somebody else's post.
  const postId = await publish(greta, folderId, 'Mine');
  // Each expected word belongs to a different reason for refusal, so a request that fails on
  // unrelated grounds doesn't pass.
  await expect(ines.run(ARCHIVE_POST, { postId })).rejects.toThrow('own');
  await expect(ines.run(DELETE_POST, { postId })).rejects.toThrow('own');
  await expect(ines.run(FEATURE_POST, { postId })).rejects.toThrow('administrators');
  await expect(ines.run(APPROVE_POST, { postId })).rejects.toThrow('owners');
  // Publishing a post that is already published edits it, so this is the attempt to change the
  // title.
  await expect(ines.run(PUBLISH_POST, { input: { postId, content: { title: 'Yours' } } })).rejects.toThrow(
    'own',
  );
  expect((await greta.run(FEATURE_POST, { postId })).featurePost.featured).toBe(true);
  expect((await greta.run(UN_FEATURE_POST, { postId })).unFeaturePost.featured).toBe(false);

  // The counterpart to the refusals: an author can delete a post in the same room.
  const own = await publish(tomas, folderId, 'His');
  expect((await tomas.run(DELETE_POST, { postId: own })).deletePost.deleted).toBe(true);
});

test("the right to post in a room can't be bypassed", async ({ organisation }) => {
  const [ines, greta] = [await organisation.colleague('ines'), await organisation.colleague('greta')];
  // Ines may post in this room. Its folder serves as the permitted target below, and its room id
  // is needed for leaving it.
  const open = await folderOf(greta, await newestPostIn(greta, 'All Hands'));

  const ticket = await newestPostIn(greta, 'IT Help Desk');
  const content = { form: { ticket_status: 'Closed' } };
  // Combines somebody else's ticket with a folder that Ines may use. The right to post in the
  // target folder must not replace the right to edit the ticket. The promise is left pending here
  // and checked in the next line.
  const moved = ines.run(PUBLISH_POST, { input: { postId: ticket, folderId: open.folderId, content } });
  await expect(moved).rejects.toThrow('own');

  // The clone is a draft of her own, so ownership doesn't stop her any more. The room's own rule
  // about who may post still must.
  const postId = await newestPostIn(greta, 'House Rules');
  const { clonePost } = await ines.run(CLONE_POST, { postId });
  await expect(ines.run(PUBLISH_POST, { input: { postId: clonePost.id } })).rejects.toThrow('owners');

  // The draft is created while Ines is a member and published after she has left, so the right has
  // to be checked again on publishing.
  const input = { folderId: open.folderId, content: { title: 'Farewell' } };
  const { createPostDraft } = await ines.run(CREATE_POST_DRAFT, { input });
  await ines.run(LEAVE_ROOM, { roomId: open.roomId });
  await expect(ines.run(PUBLISH_POST, { input: { postId: createPostDraft.id } })).rejects.toThrow('Join');
});

test("an external member's post waits for approval only where administrators can approve it", async ({
  organisation,
}) => {
  const [greta, ines] = [await organisation.colleague('greta'), await organisation.colleague('ines')];
  // The search words single out one existing post that waits for approval, so the same query can
  // be compared between members.
  const input = postListInput({ type: PostListType.home, searchValue: 'drivers canteen meals' });
  const waiting = async ({ run }: Colleague) => (await run(GET_POST_LIST, { input })).getPostList.postList;
  const [post] = await waiting(greta);
  // Greta sees the post along with its status, while for Ines it is missing from the results until
  // it is approved.
  expect(post?.typeSpecificProps).toMatchObject({ status: 'Pending approval' });
  expect(await waiting(ines)).toEqual([]);
  await greta.run(APPROVE_POST, { postId: post?.id ?? 0 });
  expect(await waiting(ines)).toHaveLength(1);

  const partner = await organisation.colleague('quentin');
  // Looks up the folder through Greta before the external member publishes, so the lookup doesn't
  // depend on what that member can see.
  const publishIn = async (roomName: string) => {
    const { folderId } = await folderOf(greta, await newestPostIn(greta, roomName));
    return { folderId, postId: await publish(partner, folderId, 'From outside') };
  };
  // In this room the post is visible to Ines at once. `newestPostIn` returns the newest post that
  // the given member sees, so comparing ids tells whether a post is withheld from her.
  const open = await publishIn('All Hands');
  expect(await newestPostIn(ines, 'All Hands')).toBe(open.postId);
  const { folderId, postId } = await publishIn('Ideas & Improvements');
  expect(await newestPostIn(ines, 'Ideas & Improvements')).not.toBe(postId);
  // Moves the waiting post to the room without approval, where Ines sees it under the same id.
  await partner.run(PUBLISH_POST, { input: { postId, folderId: open.folderId } });
  expect(await newestPostIn(ines, 'All Hands')).toBe(postId);
  // Moving a published post into the room doesn't get around the approval.
  await partner.run(PUBLISH_POST, { input: { postId, folderId } });
  expect(await newestPostIn(ines, 'Ideas & Improvements')).not.toBe(postId);

  // Once the approval plugin is switched off, the waiting post appears although nobody has
  // approved it.
  const { getAllPlugins } = await greta.run(GET_ALL_PLUGINS, {});
  const plugin = getAllPlugins.find(({ type }) => type === PluginType.ShowApproval);
  await greta.run(SET_PLUGIN_INACTIVE, { pluginId: plugin?.id ?? 0 });
  expect(await newestPostIn(ines, 'Ideas & Improvements')).toBe(postId);
});

test("an open post that is moved to a room the member can't see becomes unavailable", async ({
  organisation,
}) => {
  const greta = await organisation.colleague('greta');
  const { folderId: openId } = await folderOf(greta, await newestPostIn(greta, 'All Hands'));
  const { folderId } = await folderOf(greta, await newestPostIn(greta, 'Leadership'));
  const postId = await publish(greta, openId, 'For our eyes only');
  const ines = await organisation.signIn('ines');
  // `usePost` holds the open post, and the subscription beside it brings in changes made by
  // others. The test needs both, since it never reloads the post itself.
  const page = await ines.use(() => {
    usePostPublishedSubscription({ postId });
    return usePost({ postId });
  });
  // The post must have loaded in full while it was still accessible. Otherwise the error below
  // could come from the first request.
  await expect.poll(() => page.current.data?.form).toBeDefined();
  // Repeated, since the subscription may not have started yet.
  await expect
    .poll(async () => {
      // Every attempt sends the same move again. The post stays in the target folder, but each
      // publication gives the subscription another chance to report it.
      await greta.run(PUBLISH_POST, { input: { postId, folderId } });
      return page.current.error?.message;
    })
    .toContain('access');
});

test('archiving a post updates the open post and reloads the lists that it left', async ({
  organisation,
}) => {
  // Both are the same member: one renders the page, the other acts as a second device that goes
  // straight to the server.
  const ines = await organisation.signIn('ines');
  const phone = await organisation.colleague('ines');
  const { roomId, folderId } = await folderOf(phone, await newestPostIn(phone, 'North Pier'));
  const postId = await publish(phone, folderId, 'Short-lived');
  // Calls `renderHook` directly, since the refetch context has to wrap the hooks.
  const { result: page } = await renderHook(
    () => ({
      post: usePost({ postId }).data,
      list: usePostList({ type: PostListType.rooms, id: String(roomId) }),
      live: usePostPublishedSubscription({ postId }),
      ...usePostPublishedInRoomSubscription({ roomId: String(roomId) }),
      registry: usePostListRefetchContext(),
      ...useArchivePost({ postId }),
      ...useUnArchivePost({ postId }),
      ...useBookmarkPost({ postId }),
      ...useUnBookmarkPost({ postId }),
    }),
    {
      // The refetch provider sits inside the member's own wrapper, so it can use whatever context
      // that supplies.
      wrapper: ({ children }: { children: ReactNode }) => (
        <ines.wrapper>
          <PostListRefetchContextProvider>{children}</PostListRefetchContextProvider>
        </ines.wrapper>
      ),
    },
  );
  // The key joins the list type and the id, so room 12 has the key `rooms-12`.
  const status = () => page.current.registry?.getPostListRefetchStatus({ key: `rooms-${roomId}` });
  // Waits for the list to register itself with a timestamp. Archiving could otherwise run before
  // there is an entry to flag.
  await expect.poll(status).toMatchObject({ shouldRefetch: false, timestamp: expect.any(Number) });

  await page.current.bookmarkPost();
  await expect.poll(() => page.current.post?.bookmarked).toBe(true);
  await page.current.unBookmarkPost();
  await expect.poll(() => page.current.post?.bookmarked).toBe(false);

  // Archiving flags the room's list as outdated. The refresh then fetches it without the post, and
  // the flag is reset.
  await page.current.archivePost();
  await expect.poll(() => status()?.shouldRefetch).toBe(true);
  await page.current.list.refresh();
  await expect.poll(() => page.current.list.postList?.some(({ id }) => id === postId)).toBe(false);
  await expect.poll(() => status()?.shouldRefetch).toBe(false);
  await page.current.unArchivePost();

  // Establishes false as the starting value, so that the change to true after the deletion is
  // visible.
  await expect.poll(() => page.current.roomHasNewPost).toBe(false);
  // One deletion from the other device has to arrive twice: through the post's subscription as
  // `deleted`, and through the room's as a hint that its list has changed.
  await phone.run(DELETE_POST, { postId });
  await expect.poll(() => page.current.post?.deleted).toBe(true);
  await expect.poll(() => page.current.roomHasNewPost).toBe(true);
});

test('marking everything as read clears the lists on all devices', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const phone = await organisation.colleague('ines');
  const { roomId } = await folderOf(phone, await newestPostIn(phone, 'Ferry Crews'));
  const page = await ines.use(() => ({
    unreadInRoom: usePostList({ type: PostListType.rooms, id: roomId, showUnread: true }),
    unreadAtHome: usePostList({ type: PostListType.home, showUnread: true }),
    room: useMarkAllRead({ type: 'room', roomId: String(roomId) }),
    home: useMarkAllRead({ type: 'home' }),
    ...useAllPostsReadRoomSubscriptions({ roomId: String(roomId) }),
    ...useAllPostsReadHomefeedSubscriptions(),
  }));
  // Without unread posts at the start, the empty list at the end would prove nothing.
  await expect.poll(() => page.current.unreadInRoom.unreadCount).toBeGreaterThan(0);
  // Events are missed while the socket is still connecting.
  const markRoom = async () => {
    // Marking the room again changes nothing about its posts, but it can trigger the event that an
    // earlier attempt missed.
    await page.current.room.markAllRead();
    return page.current.allPostsReadRoomRefetch;
  };
  await expect.poll(markRoom).toBe(true);
  // The event only sets a flag. The list has to be fetched again before it turns up empty.
  await page.current.unreadInRoom.refetch();
  await expect.poll(() => page.current.unreadInRoom.postList).toEqual([]);

  // Marking one room leaves unread posts from elsewhere in the home feed, so there is still
  // something to clear.
  await expect.poll(() => page.current.unreadAtHome.postList?.length).toBeGreaterThan(0);
  // Not awaited yet, so that the event can be observed while the request is running. One call is
  // enough, as the socket has already delivered an event.
  const homeRead = page.current.home.markAllRead();
  await expect.poll(() => page.current.allPostsReadHomefeedRefetch).toBe(true);
  // The request must have finished before the refetch, or the list could still contain unread
  // posts.
  await homeRead;
  await page.current.unreadAtHome.refetch();
  await expect.poll(() => page.current.unreadAtHome.postList).toEqual([]);
});

test('a post that a list has shown is visible while the rest of it loads', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const list = await ines.use(() => usePostList({ type: PostListType.home }));
  // A full page has 30 posts. The counts further down build on this.
  await expect.poll(() => list.current.postList?.length).toBe(30);
  const listed = list.current.postList?.[3];
  // The lazy hook loads nothing by itself, so there is no data until `getPost` is called.
  const page = await ines.use(useLazyPost);
  expect(page.current.data).toBeUndefined();
  const postId = listed?.id ?? 0;
  // Keeps the promise instead of awaiting it, so that the title known from the list can show up
  // first. The awaited result then has to add the form with its body.
  const loading = page.current.getPost({ postId });
  await expect.poll(() => page.current.data?.content?.title).toBe(listed?.content.title);
  expect((await loading).getPost.content.form).toHaveProperty('body');

  // The second page is appended: 30 + 30 = 60. `refresh` reloads without losing it, while
  // `refetch` goes back to the first 30.
  await list.current.fetchMore();
  await expect.poll(() => list.current.postList?.length).toBe(60);
  await list.current.refresh();
  expect(list.current.postList).toHaveLength(60);
  await list.current.refetch();
  await expect.poll(() => list.current.postList?.length).toBe(30);
});

test('deleting a lesson unlocks the course that required it', async ({ organisation }) => {
  const [greta, ines] = [await organisation.colleague('greta'), await organisation.colleague('ines')];
  // The room holds the course and the lessons that it requires. The course is recognised by its
  // title, and every other post is deleted below.
  const posts = await postsIn(greta, 'Service School');
  const courseId = posts.find(({ content }) => content.title === 'Your certificate')?.id ?? 0;
  // Asks the server each time, and as Ines, since it is her access to the course that matters.
  const isUnlocked = async () =>
    (await ines.run(GET_POST, { postId: courseId })).getPost.prerequisitesCompleted;
  expect(await isUnlocked()).toBe(false);
  // Deletes one post after the other, so that all deletions are complete before the course is
  // checked again.
  for (const { id } of posts) if (id !== courseId) await greta.run(DELETE_POST, { postId: id });
  expect(await isUnlocked()).toBe(true);
});

test('a lesson is unlocked as soon as its material was viewed', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const phone = await organisation.colleague('ines');
  const listed = await postsIn(phone, 'Safety at Sea');
  // Loads every post individually, because the check below reads its form and not just its entry
  // in the list.
  const posts = await Promise.all(listed.map(({ id }) => phone.run(GET_POST, { postId: id })));
  // Needs a lesson that is still unmet and also has training material, since the second half
  // reports viewing time for that material.
  const isLocked = ({ getPost }: (typeof posts)[number]) =>
    !getPost.requirementsMet && 'training_material' in (getPost.content.form as object);
  const postId = posts.find(isLocked)?.getPost.id ?? 0;
  const lesson = await ines.use(() => ({ post: usePost({ postId }).data, ...useMarkTrainingCompleted() }));
  await expect.poll(() => lesson.current.post?.requirementsMet).toBe(false);
  // Changes the lesson on the open page. The second device still gets false from the server below,
  // so this alone doesn't complete the lesson there.
  lesson.current.markCompleted({ postId });
  await expect.poll(() => lesson.current.post?.requirementsMet).toBe(true);

  const isMet = async () => (await phone.run(GET_POST, { postId })).getPost.requirementsMet;
  expect(await isMet()).toBe(false);
  // The field's value is a list of files, and the first one's id is what the viewing time is
  // recorded for.
  const form = lesson.current.post?.content?.form as { training_material: { value: { id: number }[] } };
  const atomId = form.training_material.value[0]?.id ?? 0;
  // Sends three reports in order: one without a time, one with 5 seconds and another without.
  // After these the server must count the requirement as met.
  for (const secondsWatched of [undefined, 5, undefined]) {
    await phone.run(TRACK_USER_VIDEO_VIEW_TIME, { input: { atomId, secondsWatched } });
  }
  expect(await isMet()).toBe(true);
});

test("members don't get the text of deleted posts or the names of others' files, and only offered values are accepted", async ({
  organisation,
}) => {
  const [greta, ines] = [await organisation.colleague('greta'), await organisation.colleague('ines')];
  const tickets = await postsIn(greta, 'Repairs & Supplies');
  // Picks a ticket by somebody else, so that the following checks concern a post that Ines didn't
  // write.
  const postId = tickets.find(({ user }) => user.displayName !== 'Ines Moreau')?.id ?? 0;
  const { folderId } = await folderOf(greta, postId);
  // Sends nothing but form values, and works for published tickets as well as drafts.
  const fill = (by: Colleague, ticketId: number, form: object) =>
    by.run(PUBLISH_POST, { input: { postId: ticketId, content: { form } } });
  // On somebody else's ticket an unknown status is refused, while the same request with "Closed"
  // succeeds. So the value decides here, not just the field.
  await expect(fill(ines, postId, { ticket_status: 'Whatever' })).rejects.toThrow('your own posts');
  await fill(ines, postId, { ticket_status: 'Closed' });
  const { createPostDraft: own } = await ines.run(CREATE_POST_DRAFT, {
    input: { folderId, content: { title: 'Wet floor', form: { body: 'In the galley' } } },
  });
  // Being the author isn't enough for these two fields. Each error names the field by its label.
  await expect(fill(ines, own.id, { assigned_to: 'users-1' })).rejects.toThrow('Assigned to');
  await expect(fill(ines, own.id, { ticket_id: '1' })).rejects.toThrow('Ticket ID');
  // A pasted list of names and email addresses that the picker hasn't loaded.
  const assign = (names: string) => fill(greta, postId, { assigned_to: names });
  // One unknown name rejects the whole list, and the message quotes the entry that wasn't found.
  await expect(assign('users-1,Nobody Atall')).rejects.toThrow('named “Nobody Atall”');
  // The entries are split at the comma and matched regardless of case, one by name and one by
  // email address. The result keeps their order.
  const { publishPost: assigned } = await assign('vera jankovic,WEI@harbourpine.example');
  expect(assigned.content.form).toMatchObject({
    assigned_to: { value: [{ alias: 'vera' }, { alias: 'wei' }] },
  });

  // Takes the id of a file in somebody else's post, which Ines then tries to use as the cover of
  // her own.
  const { getPost: photo } = await greta.run(GET_POST, { postId: await newestPostIn(greta, 'Photo Wall') });
  const coverAttachmentId = photo.content.attachments?.[0]?.id;
  const { publishPost } = await ines.run(PUBLISH_POST, {
    input: { postId: own.id, content: { coverAttachmentId } },
  });
  // Publishing succeeds but yields no cover URL. Checking the id as well matters, since null would
  // also be the result if the photo post had no attachment.
  expect([coverAttachmentId, publishPost.content.coverUrl]).toEqual([expect.any(Number), null]);

  const tomas = await organisation.colleague('tomas');
  // The comment is added before the deletion, so the empty comment list below shows that it was
  // withheld.
  await comment(ines, own.id, 'Mind the step');
  await ines.run(DELETE_POST, { postId: own.id });
  // The deleted post can still be opened, but only as an emptied shell. Cloning it is refused too,
  // so that isn't a way to its text.
  const { getPost: deleted } = await tomas.run(GET_POST, { postId: own.id });
  expect(deleted).toMatchObject({ deleted: true, content: { title: '', form: {} } });
  expect(await tomas.run(GET_POST_COMMENTS, { postId: own.id })).toMatchObject({ getPostComments: [] });
  await expect(tomas.run(CLONE_POST, { postId: own.id })).rejects.toThrow('deleted');
});
