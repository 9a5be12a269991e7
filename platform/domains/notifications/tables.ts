/*
 * The shape of a row in the `notifications` table.
 */
import type { NotificationKind } from '../../../__generated__/globalTypes';

export interface Notification {
  id: number;
  member_id: number;
  post_id: number;
  kind: NotificationKind;
  /**
   * 0 unless a comment was liked.
   */
  comment_id: number;
  actor_id: number;
  reason: string;
  created: number;
  read: 0 | 1;
}
