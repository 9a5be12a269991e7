import type { ApolloClient } from '@apollo/client';
import { rebaseValues } from 'app/_components/Post/PostContext/rebaseValues';
import type { PostContent } from 'app/_components/Post/PostContext/types';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';

/**
 * Saving replaces the whole list of files. This adds the files that the member has attached on another device, such
 * as photos from a phone.
 */
export async function joinFiles<Content>(client: ApolloClient, postId: number, content: Content) {
  const changes = content as PostContent;
  if (!changes?.attachments) return content;
  const post = { query: GET_POST, variables: { postId } };
  const before = client.readQuery(post)?.getPost;
  const { data } = await client.query({ ...post, fetchPolicy: 'network-only' });
  return before && data ? (rebaseValues(changes, before, data.getPost) as Content) : content;
}
