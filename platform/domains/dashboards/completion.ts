import type { Context } from '../../context';

interface Completion {
  room_id: number;
  member_id: number;
  total: number;
  done: number;
}

/** One lesson or policy, and whether a member has completed it. */
interface Step {
  postId: number;
  name: string;
  completed: boolean;
}

/** SQL for the posts that members complete: the lessons of a course, the policies of a room. */
const STEPS = 'type = ? AND NOT draft AND NOT pending AND NOT deleted AND NOT archived';

type Kind = 'policy' | 'training';

/** How many lessons or policies each member of each room has completed. Rooms without any have no row. */
export function completions({ database }: Context, kind: Kind) {
  return database.all<Completion>(
    `SELECT place.room_id, place.member_id, count(*) AS total, count(responses.value) AS done
     FROM posts JOIN room_members AS place ON place.room_id = posts.room_id
       LEFT JOIN responses ON post_id = posts.id AND responses.member_id = place.member_id AND value = '1'
     WHERE ${STEPS} GROUP BY place.room_id, place.member_id`,
    kind,
  );
}

export function stepsOf({ database }: Context, kind: Kind, roomId: number, memberId: number): Step[] {
  return database
    .all<{ id: number; title: string; done: 0 | 1 }>(
      `SELECT id, title, EXISTS (
         SELECT 1 FROM responses WHERE post_id = posts.id AND responses.member_id = ? AND value = '1') AS done
       FROM posts WHERE ${STEPS} AND room_id = ? ORDER BY id`,
      memberId,
      kind,
      roomId,
    )
    .map(({ id, title, done }) => ({ postId: id, name: title, completed: done === 1 }));
}

export function countSteps({ database }: Context, kind: Kind, roomId: number) {
  const sql = `SELECT count(*) AS total FROM posts WHERE ${STEPS} AND room_id = ?`;
  return database.one<{ total: number }>(sql, kind, roomId)?.total ?? 0;
}

/** Returns a predicate for the filter: everything, only complete rows or only incomplete ones. */
export function completenessFilter(filter: string | null | undefined) {
  return ({ total, done }: { total: number; done: number }) =>
    !filter || filter === 'all' || (filter === 'complete') === (total > 0 && done === total);
}
