/*
 * Decides who may manage cloud accounts and their mini apps. `readHolders` turns the console's
 * permission picker into JSON that is stored with the account, and `isManager` reads it back when
 * somebody asks for access. The `require` functions end the request with a refusal.
 */
import { type Context, refuse } from '../../context';
import { groupsOf } from '../members/records';
import { isAtLeast } from '../members/rights';
import type { Member } from '../members/tables';
import type { CloudAccount } from './tables';

/** Who has a right: everybody from an administrator level up, or chosen members and groups. */
interface Holders {
  level?: Member['admin_level'];
  userIds?: number[];
  groupIds?: number[];
}

/** The value of the console's permission picker. Without a level, the picker wasn't used. */
interface GivenPermission {
  adminLevelSelected?: string;
  usersSelected?: { user_id?: number }[] | Record<string, never>;
  groupsSelected?: { group_id?: number }[] | Record<string, never>;
}

/**
 * `all` becomes `none`, the level of members without an administrator's role. As a non-empty text
 * it still counts as a level in `isManager`.
 */
const LEVELS: Record<string, Member['admin_level']> = {
  super: 'super',
  app: 'app',
  team: 'team',
  all: 'none',
};

export function readHolders({ adminLevelSelected, usersSelected, groupsSelected }: GivenPermission = {}) {
  // A selection may also arrive as an empty object, which counts as nobody chosen. Records without
  // a usable id are dropped.
  const idsOf = (chosen: unknown, name: string) =>
    Array.isArray(chosen) ? chosen.map((record) => Number(record[name])).filter(Number.isInteger) : [];
  const holders: Holders = {
    level: LEVELS[adminLevelSelected ?? 'super'],
    userIds: idsOf(usersSelected, 'user_id'),
    groupIds: idsOf(groupsSelected, 'group_id'),
  };
  return JSON.stringify(holders);
}

/** The administrator who connected the account always keeps access; otherwise nobody might have any. */
export function isManager({ viewer, database }: Context, account: CloudAccount) {
  const isHolder = (text: string) => {
    const { level, userIds = [], groupIds = [] } = JSON.parse(text) as Holders;
    if (level && isAtLeast(level, viewer)) return true;
    return userIds.includes(viewer.id) || groupsOf(database, viewer).some(({ id }) => groupIds.includes(id));
  };
  return (
    isAtLeast('super', viewer) ||
    (account.creator_id === viewer.id && isAtLeast('app', viewer)) ||
    isHolder(account.managers) ||
    isHolder(account.app_managers)
  );
}

export function requireAdministrator({ viewer }: Context) {
  if (!isAtLeast('app', viewer)) refuse('Only administrators can manage mini apps.');
}

export function requireAccount(context: Context, id: number) {
  const account = context.database.one<CloudAccount>('SELECT * FROM cloud_accounts WHERE id = ?', id);
  // An unknown account and one without access get the same answer, so it doesn't reveal which ids
  // exist.
  return account && isManager(context, account)
    ? account
    : refuse('You can’t manage the apps of this account.');
}
