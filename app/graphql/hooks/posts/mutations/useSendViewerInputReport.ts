/*
 * Asks the server to email the responses to a post. It takes the same input type as the views
 * report but calls a different mutation.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SendViewerInputReportMutation,
  SendViewerInputReportMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const SEND_VIEWER_INPUT_REPORT: TypedDocumentNode<
  SendViewerInputReportMutation,
  SendViewerInputReportMutationVariables
> = gql`
  mutation SendViewerInputReport($input: SendPostReportInput!) {
    sendViewerInputReport(input: $input)
  }
`;

/** Emails a list of the members' responses. */
export function useSendViewerInputReport({ postId }: { postId: number }) {
  // No variables are bound here, because the address isn't known until `sendViewerInputReport` is
  // called with it.
  const [mutate, { loading, error }] = useMutation(SEND_VIEWER_INPUT_REPORT);
  const sendViewerInputReport = useCallback(
    (email: string) => mutate({ variables: { input: { postId, email } } }),
    [mutate, postId],
  );
  return { sendViewerInputReport, loading, error };
}
