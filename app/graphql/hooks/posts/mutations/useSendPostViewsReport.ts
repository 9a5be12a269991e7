/*
 * Asks the server to email a report on who viewed a post. The mutation selects no post fields, so
 * cached posts stay as they are.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SendPostViewsReportMutation,
  SendPostViewsReportMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const SEND_POST_VIEWS_REPORT: TypedDocumentNode<
  SendPostViewsReportMutation,
  SendPostViewsReportMutationVariables
> = gql`
  mutation SendPostViewsReport($input: SendPostReportInput!) {
    sendPostViewsReport(input: $input)
  }
`;

/** Emails a list of members who viewed the post. */
export function useSendPostViewsReport({ postId }: { postId: number }) {
  const [mutate, { loading, error }] = useMutation(SEND_POST_VIEWS_REPORT);
  // The post is fixed by the hook, while the address is given per call, so one hook can send the
  // report to several addresses in turn.
  const sendPostViewsReport = useCallback(
    (email: string) => mutate({ variables: { input: { postId, email } } }),
    [mutate, postId],
  );
  return { sendPostViewsReport, loading, error };
}
