/*
 * Covers a retry that is still pending when the session changes: the old client must drop it.
 */
import { announceSessionChange } from 'app/_helpers/auth/sessionChange';
import { LIKE_POST } from 'app/graphql/hooks/posts/mutations/useLikePost';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { IDEMPOTENT } from './retryLink';

test('a mutation of one member is never sent with the session of the next', async ({ organisation }) => {
  const { client } = await organisation.signIn('ines');
  const fetch = vi.spyOn(window, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  // It would be retried within a second.
  void client.mutate({ mutation: LIKE_POST, variables: { postId: 1 }, context: IDEMPOTENT });
  // The first attempt has to fail before the session changes, or there would be no retry to stop.
  await expect.poll(() => fetch.mock.calls.length).toBe(1);
  announceSessionChange();
  await organisation.signIn('tomas');
  // Forgets the failed attempt and whatever signing in has sent.
  fetch.mockClear();
  await new Promise((passed) => setTimeout(passed, 1500));
  expect(fetch).not.toHaveBeenCalled();
  fetch.mockRestore();
});
