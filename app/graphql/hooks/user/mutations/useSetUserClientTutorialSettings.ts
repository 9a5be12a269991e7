/*
 * Records that one introduction has been seen. The callback sends just the type of the
 * introduction, and the reply returns the list of types and values that useUserClientSettings also
 * selects.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { TutorialType } from '__generated__/globalTypes';
import type {
  SetUserClientTutorialSettingsMutation,
  SetUserClientTutorialSettingsMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const SET_USER_CLIENT_TUTORIAL: TypedDocumentNode<
  SetUserClientTutorialSettingsMutation,
  SetUserClientTutorialSettingsMutationVariables
> = gql`
  mutation SetUserClientTutorialSettings($input: UserClientTutorialSettingsInput!) {
    setUserClientTutorialSettings(input: $input) {
      id
      redesignTutorials {
        type
        value
      }
    }
  }
`;

/** Saves that the member has seen an introduction. */
export function useSetUserClientTutorialSettings({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(SET_USER_CLIENT_TUTORIAL);
  // There is no argument for the value, so this callback cannot mark an introduction as unseen.
  const setUserTutorialSettingsTrue = useCallback(
    (type: TutorialType) => mutate({ variables: { input: { userId, type } } }),
    [mutate, userId],
  );
  // Callers see the outcome through loading and error, or through the promise that the callback
  // returns.
  return { setUserTutorialSettingsTrue, loading, error };
}
