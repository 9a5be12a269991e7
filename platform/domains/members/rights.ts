import { type Context, refuse } from '../../context';
import type { Member } from './tables';

/** Administrator levels, from the lowest to the highest. */
const LEVELS: Member['admin_level'][] = ['none', 'team', 'app', 'super'];

type ViewerContext = Pick<Context, 'viewer' | 'database'>;

export function isAtLeast(level: Member['admin_level'], member: Member) {
  return LEVELS.indexOf(member.admin_level) >= LEVELS.indexOf(level);
}

/** Administrators can act as members who have no more rights than they do. */
export function mayActAs(member: Member, administrator: Member) {
  return isAtLeast('app', administrator) && isAtLeast(member.admin_level, administrator);
}

export function requireMember({ database }: Pick<Context, 'database'>, id: number) {
  return (
    database.one<Member>('SELECT * FROM members WHERE id = ?', id) ?? refuse('This member no longer exists.')
  );
}

/**
 * Returns a member whose profile and settings the signed-in member may change: themselves, or anybody for
 * administrators.
 */
export function requireOwnOrManaged(context: ViewerContext, id: number) {
  const isAllowed = id === context.viewer.id || isAtLeast('team', context.viewer);
  return isAllowed ? requireMember(context, id) : refuse('You can only change your own profile.');
}

/**
 * Returns a member whose sign-in settings the signed-in member may change. Accounts with a higher level are off
 * limits: an administrator could otherwise take one over and gain its rights.
 */
export function requireAccount(context: ViewerContext, id: number) {
  const member = requireOwnOrManaged(context, id);
  return isAtLeast(member.admin_level, context.viewer)
    ? member
    : refuse('This member has more rights than you.');
}

/** Like `requireAccount`, for changes that members can't make to their own account. */
export function requireManagedAccount(context: ViewerContext, id: number) {
  return isAtLeast('team', context.viewer)
    ? requireAccount(context, id)
    : refuse('Only an administrator can do that.');
}
