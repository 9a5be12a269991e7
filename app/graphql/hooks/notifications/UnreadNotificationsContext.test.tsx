import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { test } from 'app/testing/organisation';
import { postsSeenBy } from 'app/testing/posts';
import { expect } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import {
  UnreadNotificationsContextProvider,
  useAllUnreadNotificationCounts,
} from './UnreadNotificationsContext';

test('what a member reads on one device stops counting on the other', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  await ines.client.query({ query: GET_USER });
  const { result } = await renderHook(useAllUnreadNotificationCounts, {
    wrapper: ({ children }) => (
      <ines.wrapper>
        <UnreadNotificationsContextProvider>{children}</UnreadNotificationsContextProvider>
      </ines.wrapper>
    ),
  });
  const inHomefeed = () => result.current?.unreadCounts.zh ?? 0;
  await expect.poll(inHomefeed).toBeGreaterThan(2);
  const before = inHomefeed();

  const phone = await organisation.colleague('ines');
  const unread = (await postsSeenBy(phone)).filter(({ read }) => !read).slice(0, 3);
  for (const { id } of unread) await phone.run(GET_POST_COMMENTS, { postId: id });

  // The three events come within one second; the last ones must not be lost.
  await expect.poll(inHomefeed, { timeout: 3000 }).toBe(before - 3);
});
