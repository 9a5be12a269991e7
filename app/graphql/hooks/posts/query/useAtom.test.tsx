/*
 * Checks that a file can be fetched by the id that a post's attachment carries, and that an id
 * without an accessible file is refused.
 */
import { test } from 'app/testing/organisation';
import { newestPostIn } from 'app/testing/posts';
import { expect } from 'vitest';
import { GET_POST } from './getPost';
import { useAtom } from './useAtom';

test("a post's file is found by the id that chats and old links use", async ({ organisation }) => {
  const colleague = await organisation.colleague('ines');
  const postId = await newestPostIn(colleague, 'Photo Wall');
  const [picture] = (await colleague.run(GET_POST, { postId })).getPost.content.attachments;
  const ines = await organisation.signIn('ines');
  const { current } = await ines.use(useAtom);
  // The attachment id serves directly as the atom id, without any conversion.
  expect(await current.getAtom(picture?.id ?? 0)).toMatchObject({ name: picture?.name, type: 'image' });
  await expect(current.getAtom(0)).rejects.toThrow('have access');
});
