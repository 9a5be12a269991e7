import { type Context, refuse } from '../../context';
import type { Member } from './tables';

/** From the least to the most that a member may do. */
const LEVELS: Member['admin_level'][] = ['none', 'team', 'app', 'super'];

type Asks = Pick<Context, 'asker' | 'database'>;

export function isAtLeast(level: Member['admin_level'], member: Member) {
  return LEVELS.indexOf(member.admin_level) >= LEVELS.indexOf(level);
}

export function requireMember({ database }: Pick<Context, 'database'>, id: number) {
  return (
    database.one<Member>('SELECT * FROM members WHERE id = ?', id) ?? refuse('This member no longer exists.')
  );
}

/** A member whose profile and settings the asker may change: their own, or as an administrator everybody's. */
export function requireOwnOrManaged(context: Asks, id: number) {
  const isAllowed = id === context.asker.id || isAtLeast('team', context.asker);
  return isAllowed ? requireMember(context, id) : refuse('You can only change your own profile.');
}

/**
 * A member whose way into the app the asker may change. Nobody can touch the account of somebody who may do more, or
 * an administrator could make the higher rights their own.
 */
export function requireAccount(context: Asks, id: number) {
  const member = requireOwnOrManaged(context, id);
  return isAtLeast(member.admin_level, context.asker)
    ? member
    : refuse('This member has more rights than you.');
}

/** The same for what members can't do for themselves. */
export function requireManagedAccount(context: Asks, id: number) {
  return isAtLeast('team', context.asker)
    ? requireAccount(context, id)
    : refuse('Only an administrator can do that.');
}
