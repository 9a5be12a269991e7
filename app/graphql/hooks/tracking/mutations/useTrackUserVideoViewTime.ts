import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const TRACK_USER_VIDEO_VIEW_TIME: TypedDocumentNode<
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables
> = gql`
  mutation TrackUserVideoViewTime($input: TrackUserVideoViewTimeInput!) {
    trackUserVideoViewTime(input: $input)
  }
`;

/** Reports how far the member has come in a video. A lost report doesn't matter: the next one says more. */
export function useTrackUserVideoViewTime({ atomId }: { atomId: number }) {
  const [mutate] = useMutation(TRACK_USER_VIDEO_VIEW_TIME);
  const trackUserVideoViewTime = useCallback(
    (secondsWatched?: number) => {
      void mutate({ variables: { input: { atomId, ...(secondsWatched && { secondsWatched }) } } });
    },
    [atomId, mutate],
  );
  return { trackUserVideoViewTime };
}
