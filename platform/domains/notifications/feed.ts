import type { GetListInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { pageSizeOf } from '../../paging';
import { memberById } from '../members/records';
import { postRecord } from '../posts/records';
import { READABLE, readableBy } from '../posts/rights';
import type { Post } from '../posts/tables';
import type { Notification } from './tables';

/** A post in the feed: its newest notification, and whether all notifications about it are read. */
type FeedRow = Notification & { newest: number; all_read: 0 | 1 };

const UNREAD_ONLY = 'AND min(read) = 0';

/** The signed-in member's notifications, grouped by post. Posts that the member can't read any more are left out. */
export function feedOf(context: Context) {
  const { database, viewer } = context;
  // SQLite takes the other columns from the row with the highest id.
  const rows = (
    condition: string,
  ) => `SELECT notifications.*, max(notifications.id) AS newest, min(read) AS all_read
    FROM notifications JOIN posts ON posts.id = post_id
    WHERE notifications.member_id = ? AND NOT deleted AND NOT draft AND ${READABLE}
    GROUP BY post_id HAVING newest < ? ${condition}`;
  const values = [viewer.id, ...readableBy(context)] as const;
  return {
    page: (before: number, pageSize: number, isUnreadOnly: boolean) =>
      database.all<FeedRow>(
        `${rows(isUnreadOnly ? UNREAD_ONLY : '')} ORDER BY newest DESC LIMIT ?`,
        ...values,
        before,
        pageSize,
      ),
    countUnread: () =>
      database.one<{ total: number }>(
        `SELECT count(*) AS total FROM (${rows(UNREAD_ONLY)})`,
        ...values,
        Number.MAX_SAFE_INTEGER,
      )?.total ?? 0,
  };
}

/** One page of the feed, newest first. The cursor's `page` is the id of the last notification on the previous page. */
export function getNotificationList({ input }: { input: GetListInput }, context: Context) {
  const feed = feedOf(context);
  const pageSize = pageSizeOf(input);
  const { showUnread } = (input.filters ?? {}) as { showUnread?: boolean };
  const rows = feed.page(input.cursor?.page ?? Number.MAX_SAFE_INTEGER, pageSize + 1, showUnread === true);
  const shown = rows.slice(0, pageSize);
  const last = shown.at(-1);
  return {
    notificationList: shown.map((row) => notificationRecord(row, context)),
    cursor: { page: last?.newest ?? 0, lastId: last?.post_id ?? 0, hasMore: rows.length > pageSize },
    hasUnread: () => feed.countUnread() > 0,
  };
}

function notificationRecord(row: FeedRow, context: Context) {
  const post = context.database.one<Post>('SELECT * FROM posts WHERE id = ?', row.post_id) as Post;
  const { content, room, folder } = postRecord(post, context);
  return {
    id: row.post_id,
    title: content.title,
    room,
    folder,
    user: () => memberById(context, row.actor_id),
    type: row.kind,
    thumbnailUrl: content.coverUrl,
    read: row.all_read === 1,
    reason: row.reason,
    timestamp: row.created,
  };
}
