/*
 * Shows the managers of a room how far its members have come in accepting its policies: as a page
 * of members with totals, as one member's steps or as a mailed table. The page and the table start
 * from the same rows, one for each active member, which are narrowed by completeness and then by
 * name. For both, access is checked while those rows are built, so building them has to come
 * first.
 */
import type { PolicyDashboardInput, UserPoliciesInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { mailReport } from '../../mails';
import { pageOf } from '../../paging';
import type { Member } from '../members/tables';
import { requireRoomToManage } from '../rooms/rights';
import { completenessFilter, completions, countSteps, stepsOf } from './completion';
import { memberFilter, personRecord } from './memberFilter';

const PAGE_SIZE = 20;

/** How many of the room's policies each of its members has accepted. */
function acceptance(roomId: number, context: Context) {
  requireRoomToManage(context, roomId);
  const total = countSteps(context, 'policy', roomId);
  // Rows of other rooms are dropped before keying by member, or a member's count elsewhere could
  // replace the one for this room. A member without an entry counts as 0 accepted.
  const accepted = new Map(
    completions(context, 'policy')
      .filter(({ room_id }) => room_id === roomId)
      .map(({ member_id, done }) => [member_id, done]),
  );
  return context.database
    .all<Member>(
      `SELECT members.* FROM members JOIN room_members ON member_id = id WHERE room_id = ? AND NOT disabled
       ORDER BY display_name COLLATE NOCASE, id`,
      roomId,
    )
    .map((member) => ({ id: member.id, member, total, done: accepted.get(member.id) ?? 0 }));
}

function shownMembers({ roomId, searchValue, completeness }: PolicyDashboardInput, context: Context) {
  const fits = memberFilter(searchValue ?? '');
  return acceptance(roomId, context)
    .filter(completenessFilter(completeness))
    .filter(({ member }) => fits(member));
}

/** How many policies every member has accepted. */
function countAcceptedByAll(roomId: number, { database }: Context) {
  // Counts the policies for which no active member lacks a response of '1'. If two of three active
  // members accepted, the inner query still finds the third, and the policy isn't counted. In a
  // room without active members nobody is lacking, so each published policy counts.
  return database.one<{ total: number }>(
    `SELECT count(*) AS total FROM posts
     WHERE type = 'policy' AND room_id = ? AND NOT draft AND NOT pending AND NOT deleted AND NOT archived
       AND NOT EXISTS (SELECT 1 FROM room_members AS place JOIN members ON members.id = place.member_id
         WHERE place.room_id = posts.room_id AND NOT disabled AND NOT EXISTS (
           SELECT 1 FROM responses WHERE post_id = posts.id AND responses.member_id = place.member_id AND value = '1'))`,
    roomId,
  )?.total;
}

export const policyQueries = {
  getPolicyDashboard: ({ input }: { input: PolicyDashboardInput }, context: Context) => {
    // Runs first because it checks access, which countAcceptedByAll doesn't do. The totals under
    // progress ignore the search and the completeness filter.
    const { shown, cursor } = pageOf(shownMembers(input, context), input.cursor, PAGE_SIZE);
    return {
      users: shown.map(({ member, total, done }) => ({
        ...personRecord(member),
        typeSpecificProps: { policyCount: total, accepted: done },
      })),
      progress: {
        totalCompleted: countAcceptedByAll(input.roomId, context),
        policyCount: countSteps(context, 'policy', input.roomId),
        userCount: acceptance(input.roomId, context).length,
      },
      cursor,
    };
  },

  getUserPolicies: ({ input: { roomId, userId } }: { input: UserPoliciesInput }, context: Context) => {
    requireRoomToManage(context, roomId);
    return stepsOf(context, 'policy', roomId, userId);
  },

  getPolicyDashboardReport: ({ input }: { input: PolicyDashboardInput }, context: Context) => {
    const rows = shownMembers(input, context).map(({ member, total, done }) => [
      member.display_name,
      String(done),
      String(total),
    ]);
    return mailReport(context, input.email, 'Policy report', [['Member', 'Accepted', 'Policies'], ...rows]);
  },
};
