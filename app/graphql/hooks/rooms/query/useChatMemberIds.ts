/*
 * Loads just the ids of a chat's members, a much smaller selection than the full room query, and
 * holds the request back until after painting.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetChatMembersQuery, GetChatMembersQueryVariables } from '__generated__/operations';
import { useIsPainted } from 'app/_helpers/hooks/useIsPainted';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';

export const GET_CHAT_MEMBERS: TypedDocumentNode<GetChatMembersQuery, GetChatMembersQueryVariables> = gql`
  query GetChatMembers($roomId: Int!) {
    getRoom(roomId: $roomId) {
      id
      members {
        id
      }
    }
  }
`;

/** The ids of a chat's members. Empty until the page has painted and they have loaded. */
export function useChatMemberIds({ roomId, skip }: { roomId: number; skip: boolean }) {
  const isPainted = useIsPainted();
  const { data } = useSharedQuery(GET_CHAT_MEMBERS, { variables: { roomId }, skip: skip || !isPainted });
  // The room may be null or still loading, and both give an empty list. Each call builds a new
  // array, so don't use it as an effect dependency.
  return data?.getRoom?.members.map(({ id }) => id) ?? [];
}
