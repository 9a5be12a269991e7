/*
 * Wraps a composer in the providers it depends on, from the outside in: the post, its cover, its
 * uploads and the composer itself. A pre-filled post with an id is also passed as the saved post,
 * so that the composer continues that draft. The callback for a created draft registers the
 * question whether to keep or discard it.
 */
import { AddPostType } from 'app/_components/Post/AddPostType';
import { InFlightAttachmentsContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostCoverContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/PostCoverContext';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostContextMode, type PreFilledPost, type SavedPost } from 'app/_components/Post/PostContext/types';
import type { ComponentType } from 'react';
import { ComposerContextProvider } from './ComposerContext';
import { useAddOnDraftCloseConfirmModal } from './useAddOnDraftCloseConfirmModal';

export interface AddPostProps {
  /** Regular by default, for a post in a room. */
  type?: AddPostType;
  /** The initial values. With an id, it is an existing draft. */
  preFilledPost?: PreFilledPost;
}

/** Provides the post context of a composer. It is reset when the composer unmounts. */
export function withPostContextProvider(Component: ComponentType<AddPostProps>) {
  // Wrap components at module level, not while rendering: each call creates a new component type,
  // and React would remount the composer and lose its state.
  return function WithPostContext(props: AddPostProps) {
    const { type, preFilledPost } = props;
    // Runs outside the providers below, so it can't read the post context and gets the post
    // through the callback.
    const { addOnDraftCloseConfirmModal } = useAddOnDraftCloseConfirmModal();
    return (
      <PostContextProvider
        mode={PostContextMode.add}
        preFilledPost={preFilledPost}
        savedPost={isSaved(preFilledPost) ? preFilledPost : null}
        isPrivate={type === AddPostType.Private}
        onDraftCreated={addOnDraftCloseConfirmModal}
      >
        <PostCoverContextProvider>
          <InFlightAttachmentsContextProvider mode={PostContextMode.add}>
            <ComposerContextProvider>
              <Component {...props} />
            </ComposerContextProvider>
          </InFlightAttachmentsContextProvider>
        </PostCoverContextProvider>
      </PostContextProvider>
    );
  };
}

/**
 * { id: 7 } is a saved draft, while { room } without an id only fills in a new post.
 */
const isSaved = (post?: PreFilledPost): post is SavedPost => post?.id !== undefined;
