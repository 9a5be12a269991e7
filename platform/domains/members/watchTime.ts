import type { TrackUserVideoViewTimeInput } from '../../../__generated__/operations';
import type { Context } from '../../context';

export const watchTimeMutations = {
  /** Keeps how far a member has come in a video; going back takes nothing away. */
  trackUserVideoViewTime: (
    { input: { atomId, secondsWatched } }: { input: TrackUserVideoViewTimeInput },
    { database, asker }: Context,
  ) => {
    database.run(
      `INSERT INTO video_views VALUES (?, ?, ?)
       ON CONFLICT (atom_id, member_id) DO UPDATE SET seconds = max(seconds, excluded.seconds)`,
      atomId,
      asker.id,
      secondsWatched ?? 0,
    );
    return true;
  },
};
