import type { ExecutionResult } from 'graphql';
import { startSession } from '../platform/domains/members/sessions';
import { answer } from '../platform/graphql';
import { expect, test } from './fixtures';

test('a mention appears where the member is, and leads to the post', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await expect(ines.getByRole('main').getByRole('link').first()).toBeVisible();

  const post = platform.database.one<{ id: number }>('SELECT max(id) AS id FROM posts WHERE room_id = 1');
  const greta = startSession(platform.database, 3);
  const ask = async (query: string, variables: object) => {
    const headers = { 'x-zelto-session-key': greta.sessionKey, 'x-zelto-shared-key': greta.sharedKey };
    const { data } = (await answer(platform, headers, {
      query,
      variables: { ...variables },
    })) as ExecutionResult;
    return data as Record<string, { id: number }>;
  };
  const { createPostCommentDraft } = await ask(
    'mutation ($input: CreateCommentInput!) { createPostCommentDraft(input: $input) { id } }',
    { input: { postId: post?.id, content: { body: '<p>Is this yours, @ines?</p>' } } },
  );
  await ask('mutation ($input: UpdateCommentInput!) { publishPostComment(input: $input) { id } }', {
    input: { commentId: createPostCommentDraft?.id },
  });

  await ines.getByText('Greta Halloran mentioned you').click();
  await expect(ines).toHaveURL(`/posts/${post?.id}`);
});
