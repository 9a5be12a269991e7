/*
 * Saves a member's names and custom form fields. The reply uses the same fragment as
 * GET_MEMBER_PROFILE, so the cache receives the full set of details that the profile query reads.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UpdateUserProfileInput,
  UpdateUserProfileMutation,
  UpdateUserProfileMutationVariables,
} from '__generated__/operations';
import { PROFILE_DETAILS_FIELDS } from 'app/graphql/hooks/user/fragments/profileDetailsFields';
import { useCallback } from 'react';

export const UPDATE_USER_PROFILE: TypedDocumentNode<
  UpdateUserProfileMutation,
  UpdateUserProfileMutationVariables
> = gql`
  ${PROFILE_DETAILS_FIELDS}
  mutation UpdateUserProfile($input: UpdateUserProfileInput!) {
    updateUserProfile(input: $input) {
      ...profileDetailsFields
    }
  }
`;

/** Saves changes to a profile. Fields that are left out stay as they are. */
export function useUpdateUserProfile({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(UPDATE_USER_PROFILE);
  // The fields are listed by name, so a new field of the input type must be added here too, or it
  // is not sent. Undefined ones drop out of the JSON.
  const updateUserProfile = useCallback(
    ({ firstName, lastName, customFormFields }: Omit<UpdateUserProfileInput, 'userId'>) =>
      mutate({ variables: { input: { userId, firstName, lastName, customFormFields } } }),
    [mutate, userId],
  );
  return { updateUserProfile, loading, error };
}
