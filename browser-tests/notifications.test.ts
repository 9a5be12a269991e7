import { colleague, expect, test } from './fixtures';

test('a mention appears where the member is, and leads to the post', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await expect(ines.getByRole('main').getByRole('link').first()).toBeVisible();

  const post = platform.database.one<{ id: number }>('SELECT max(id) AS id FROM posts WHERE room_id = 1');
  const greta = colleague(platform, 'greta');
  const { createPostCommentDraft } = await greta.run(
    'mutation ($input: CreateCommentInput!) { createPostCommentDraft(input: $input) { id } }',
    { input: { postId: post?.id, content: { body: '<p>Is this yours, @ines?</p>' } } },
  );
  await greta.run('mutation ($input: UpdateCommentInput!) { publishPostComment(input: $input) { id } }', {
    input: { commentId: createPostCommentDraft?.id },
  });

  await ines.getByText('Greta Halloran mentioned you').click();
  await expect(ines).toHaveURL(`/posts/${post?.id}`);
});
