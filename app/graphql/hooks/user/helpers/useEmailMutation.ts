import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useMutation } from '@apollo/client/react';
import type { EmailInput } from '__generated__/operations';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { GET_MEMBER_PROFILE, type MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useCallback } from 'react';

type Emails = NonNullable<MemberProfile['emails']>;
type ChangedUser = Pick<MemberProfile, '__typename' | 'email' | 'emails' | 'id'>;

/** Returns the member's email addresses after the mutation, for the optimistic update. */
export type EmailChange = (
  profile: { email: string | null; emails: Emails },
  address: string,
) => { email: string | null; emails: Emails };

interface Options {
  /** Leave it out if only the server knows the result. */
  change?: EmailChange;
  /** The screen shows the error itself. */
  isSilent?: boolean;
}

/** A mutation of one of a member's email addresses, with an optimistic update computed from the loaded profile. */
export function useEmailMutation<Field extends string>(
  document: TypedDocumentNode<Record<Field, ChangedUser>, { input: EmailInput }>,
  field: Field,
  userId: number,
  { change, isSilent = false }: Options = {},
) {
  const { cache } = useApolloClient();
  const [mutate, { loading, error }] = useMutation(document);
  const toastFailure = useFailureToast();
  const act = useCallback(
    (address: string) => {
      const profile = cache.readQuery({
        query: GET_MEMBER_PROFILE,
        variables: { userId },
        optimistic: true,
      })?.getMemberProfile;
      const changed = profile && change?.({ email: profile.email, emails: profile.emails ?? [] }, address);
      const optimisticResponse = changed && {
        [field]: { __typename: 'User' as const, id: userId, ...changed },
      };
      const result = mutate({
        variables: { input: { userId, email: address } },
        optimisticResponse: optimisticResponse as Record<Field, ChangedUser> | undefined,
      });
      return isSilent ? result : toastFailure(result);
    },
    [cache, change, field, isSilent, mutate, toastFailure, userId],
  );
  return [act, { loading, error }] as const;
}
