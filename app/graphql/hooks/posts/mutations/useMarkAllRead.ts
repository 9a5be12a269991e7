/*
 * Sends one request that marks a list, chosen by `type` and an optional room, as read. The
 * mutation returns a plain value without post fields, so its result changes no cached post.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { MarkAllReadMutation, MarkAllReadMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';

export const MARK_ALL_READ: TypedDocumentNode<MarkAllReadMutation, MarkAllReadMutationVariables> = gql`
  mutation MarkAllRead($input: MarkAllReadInput!) {
    markAllRead(input: $input)
  }
`;

interface MarkAllReadOptions {
  type: 'home' | 'notifications' | 'room';
  roomId?: string | number;
}

/** Marks a whole list as read. The lists update through the server's live event. */
export function useMarkAllRead({ type, roomId }: MarkAllReadOptions) {
  const parsedId = toInteger(roomId);
  // A `roomId` that gives NaN is sent as null. Testing for NaN, not for truthiness, keeps an id of
  // 0.
  const input = { type, roomId: Number.isNaN(parsedId) ? null : parsedId };
  const [markAllRead, { loading, error }] = useMutation(MARK_ALL_READ, { variables: { input } });
  return { markAllRead, loading, error };
}
