import { AddPostType } from 'app/_components/Post/AddPostType';
import { InFlightAttachmentsContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostCoverContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/PostCoverContext';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostContextMode, type PreFilledPost, type SavedPost } from 'app/_components/Post/PostContext/types';
import type { ComponentType } from 'react';
import { ComposerContextProvider } from './ComposerContext';
import { useAddOnDraftCloseConfirmModal } from './useAddOnDraftCloseConfirmModal';

export interface AddPostProps {
  /** A post in a room unless it says otherwise. */
  type?: AddPostType;
  /** What the post starts with; one with an id is a draft that is continued. */
  preFilledPost?: PreFilledPost;
}

/** Gives a composer the post that it writes, which lives as long as the composer does. */
export function withPostContextProvider(Component: ComponentType<AddPostProps>) {
  return function WithPostContext(props: AddPostProps) {
    const { type, preFilledPost } = props;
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

const isSaved = (post?: PreFilledPost): post is SavedPost => post?.id !== undefined;
