/*
 * Waits for one attachment to be processed and hands its new `typeSpecificProps` to the caller. It
 * keeps the default fetch policy, so Apollo also writes the result to its cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  AttachmentDoneProcessingSubscription,
  AttachmentDoneProcessingSubscriptionVariables,
} from '__generated__/operations';

export const ATTACHMENT_DONE_PROCESSING: TypedDocumentNode<
  AttachmentDoneProcessingSubscription,
  AttachmentDoneProcessingSubscriptionVariables
> = gql`
  subscription AttachmentDoneProcessing($attachmentId: Int!) {
    attachmentDoneProcessing(attachmentId: $attachmentId) {
      id
      typeSpecificProps
    }
  }
`;

/** Notified when the server has converted a video. */
export function useAttachmentDoneProcessingSubscription({ attachmentId }: { attachmentId: number }) {
  const { data, loading, error } = useSubscription(ATTACHMENT_DONE_PROCESSING, {
    variables: { attachmentId },
  });
  // Undefined until the first event arrives, so callers need to handle that case.
  return { data: data?.attachmentDoneProcessing, loading, error };
}
