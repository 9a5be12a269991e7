import { colleague, expect, test } from './fixtures';

test('a mention appears where the member is, and leads to the post', async ({ signIn, platform }) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await expect(ines.getByRole('main').getByRole('link').first()).toBeVisible();

  const post = platform.database.one<{ id: number }>('SELECT max(id) AS id FROM posts WHERE room_id = 1');
  await colleague(platform, 'greta').comment(post?.id ?? 0, '<p>Is this yours, @ines?</p>');

  await ines.getByText('Greta Halloran mentioned you').click();
  await expect(ines).toHaveURL(`/posts/${post?.id}`);
});
