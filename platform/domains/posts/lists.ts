import type { GetListInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { postRecord } from './records';
import { READABLE, readableBy } from './rights';
import type { Post } from './tables';

const IN_HOMEFEED = 'room_id IN (SELECT room_id FROM room_members WHERE member_id = ? AND in_homefeed)';

/**
 * One page of a list, newest activity first. The cursor holds the activity time (as `page`) and the id of the
 * last row, so that a page begins where the one before it ended, however much was posted meanwhile.
 */
export function getPostList({ input }: { input: GetListInput }, context: Context) {
  const { database, asker } = context;
  const pageSize = Math.min(input.pageSize ?? 30, 100);
  const condition = `NOT deleted AND NOT draft AND NOT archived AND ${READABLE} AND ${IN_HOMEFEED}`;
  const values = [...readableBy(context), asker.id];
  const { page, lastId } = input.cursor ?? { page: Number.MAX_SAFE_INTEGER, lastId: 0 };
  const posts = database.all<Post>(
    `SELECT * FROM posts WHERE ${condition} AND (active < ? OR (active = ? AND id < ?))
     ORDER BY active DESC, id DESC LIMIT ?`,
    ...values,
    page,
    page,
    lastId,
    pageSize + 1,
  );
  const shown = posts.slice(0, pageSize);
  const last = shown.at(-1);
  return {
    homefeedHighlights: {},
    unreadCount: () =>
      database.one<{ total: number }>(
        `SELECT count(*) AS total FROM posts WHERE ${condition} AND member_id != ? AND NOT EXISTS (
           SELECT 1 FROM post_marks WHERE post_id = posts.id AND kind = 'read' AND member_id = ?)`,
        ...values,
        asker.id,
        asker.id,
      )?.total,
    postList: shown.map((post) => postRecord(post, context)),
    cursor: { page: last?.active ?? 0, lastId: last?.id ?? 0, hasMore: posts.length > pageSize },
  };
}
