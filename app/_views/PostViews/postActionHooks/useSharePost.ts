/*
 * Opens the composer on a private message that has the post's title and a link to the post as its
 * body. Unlike the message to the author, it fills in no recipients.
 */
import { AddPostType } from 'app/_components/Post/AddPostType';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { getMainDomain } from 'app/_helpers/auth';
import { useOpenComposer } from 'app/navigation/useOpenComposer';
import type { SyntheticEvent } from 'react';

export function useSharePost({ post }: { post: SavedPost }) {
  const openComposer = useOpenComposer();
  const createPrivateMessageWithShareLink = (event: SyntheticEvent) => {
    // For post 12, this is the main domain followed by /posts/12.
    const value = `${getMainDomain()}/posts/${post.id}`;
    const content = { title: post.content?.title, form: { body: { name: 'body', value } } };
    openComposer({ type: AddPostType.Private, preFilledPost: { content } }, event);
  };
  return { createPrivateMessageWithShareLink };
}
