import type { TrackUserVideoViewTimeInput } from '../../../__generated__/operations';
import { type Context, now } from '../../context';
import { markSeen } from '../posts/requiredFiles';
import type { Attachment } from '../posts/tables';

/** In seconds. The player reports every five seconds. */
const MAX_REPORT_GAP = 10;

export const watchTimeMutations = {
  /** Stores how far a member has watched a video. Rewinding doesn't reduce it. */
  trackUserVideoViewTime: (
    { input: { atomId, secondsWatched } }: { input: TrackUserVideoViewTimeInput },
    context: Context,
  ) => {
    const { database, viewer } = context;
    const last = database.one<{ reported: number }>(
      'SELECT reported FROM video_views WHERE atom_id = ? AND member_id = ?',
      atomId,
      viewer.id,
    );
    // The player sends a report without a position at the start and at the end. The one at the end comes shortly
    // after another report.
    const video = database.one<Attachment>('SELECT * FROM attachments WHERE id = ?', atomId);
    if (video && !secondsWatched && last && now() - last.reported <= MAX_REPORT_GAP) {
      markSeen(context, video, viewer.id);
    }
    database.run(
      `INSERT INTO video_views VALUES (?, ?, ?, ?) ON CONFLICT (atom_id, member_id) DO UPDATE
       SET seconds = max(seconds, excluded.seconds), reported = excluded.reported`,
      atomId,
      viewer.id,
      secondsWatched ?? 0,
      now(),
    );
    return true;
  },
};
