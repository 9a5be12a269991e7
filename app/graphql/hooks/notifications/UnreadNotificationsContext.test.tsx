/*
 * Runs the provider against a test organisation with several signed-in members, and checks that
 * the counts of one session follow what happens in others. `countsOf` mounts the provider for a
 * member and returns a function that looks up a count by key in the latest render. Each test notes
 * a count first, causes a change from another session, and then polls, because the new count
 * arrives asynchronously.
 */
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { type Organisation, test } from 'app/testing/organisation';
import { comment, postsSeenBy } from 'app/testing/posts';
import { expect, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import {
  UnreadNotificationsContextProvider,
  useAllUnreadNotificationCounts,
} from './UnreadNotificationsContext';

type Member = Awaited<ReturnType<Organisation['signIn']>>;

async function countsOf({ wrapper: App }: Member) {
  const { result } = await renderHook(useAllUnreadNotificationCounts, {
    wrapper: ({ children }) => (
      <App>
        <UnreadNotificationsContextProvider>{children}</UnreadNotificationsContextProvider>
      </App>
    ),
  });
  // Looks at `result.current` on each call, so polling sees later renders. A missing key reads as
  // 0.
  const count = (key: string) => result.current?.unreadCounts[key] ?? 0;
  // Waits for the first load, and for at least three unread posts, since the first test expects
  // the count to fall by three.
  await expect.poll(() => count('zh')).toBeGreaterThan(2);
  return count;
}

test('posts read on one device no longer count as unread on another', async ({ organisation }) => {
  const count = await countsOf(await organisation.signIn('ines'));
  const before = count('zh');
  const phone = await organisation.colleague('ines');
  const unread = (await postsSeenBy(phone)).filter(({ read }) => !read).slice(0, 3);
  for (const { id } of unread) await phone.run(GET_POST_COMMENTS, { postId: id });

  // Three events within one second: the last ones must not be dropped.
  await expect.poll(() => count('zh')).toBe(before - 3);
});

test('unread counts catch up after a lost connection', async ({ organisation }) => {
  const sockets: WebSocket[] = [];
  class KnownSocket extends WebSocket {
    constructor(...address: ConstructorParameters<typeof WebSocket>) {
      super(...address);
      sockets.push(this);
    }
  }
  // Stubbed before the sign-in, so that sockets opened from then on are recorded.
  vi.stubGlobal('WebSocket', KnownSocket);
  const count = await countsOf(await organisation.signIn('ines'));
  const greta = await organisation.colleague('greta');
  const [post] = await postsSeenBy(greta);
  await expect.poll(() => sockets.at(-1)?.readyState).toBe(WebSocket.OPEN);
  const before = count('znf');

  sockets.at(-1)?.close(4499);
  await comment(greta, post?.id ?? 0, '<p>Are you there, @ines?</p>');
  await expect.poll(() => count('znf')).toBe(before + 1);
  vi.unstubAllGlobals();
});
