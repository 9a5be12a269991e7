/*
 * Points a member's profile at a background image that has already been uploaded. The reply
 * selects the id and the new address of the image, so Apollo can update the cached record.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UpdateUserBackgroundImageMutation,
  UpdateUserBackgroundImageMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const UPDATE_USER_BACKGROUND_IMAGE: TypedDocumentNode<
  UpdateUserBackgroundImageMutation,
  UpdateUserBackgroundImageMutationVariables
> = gql`
  mutation UpdateUserBackgroundImage($input: UpdateUserBackgroundImageInput!) {
    updateUserBackgroundImage(input: $input) {
      id
      backgroundUrl
    }
  }
`;

/** Sets an uploaded image as the profile's banner. `useUploadBannerImage` uploads it first. */
export function useUpdateUserBackgroundImage({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(UPDATE_USER_BACKGROUND_IMAGE);
  // Takes the relative address that the upload returned. It is optional: when undefined, the key
  // drops out as the variables become JSON, and the input holds just the member id.
  const updateBackgroundImage = useCallback(
    ({ relativeUrl }: { relativeUrl?: string }) => mutate({ variables: { input: { userId, relativeUrl } } }),
    [mutate, userId],
  );
  return { updateBackgroundImage, loading, error };
}
