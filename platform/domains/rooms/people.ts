import type { Context } from '../../context';
import { memberIdsOfGroups } from '../members/groups';
import { checkInvitation, inviteByMail } from '../members/invitations';
import { memberById } from '../members/records';
import { findMember } from '../members/sessions';

/** Members, groups and email addresses as the room creator sends them, each as a comma-separated list. */
export interface People {
  user_ids?: string;
  group_ids?: string;
  unknowns?: string;
}

const listed = (text = '') =>
  text
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);

/**
 * Rejects unknown names. Returns a function that finds the members and invites new email addresses, so that nobody is
 * invited before everything is checked.
 */
export function readPeople({ user_ids, group_ids, unknowns }: People = {}, context: Context) {
  const { database } = context;
  const memberIds = listed(user_ids).map((id) => memberById(context, Number(id)).id);
  const inGroups = memberIdsOfGroups(database, listed(group_ids).map(Number));
  const addresses = [...new Set(listed(unknowns).map((address) => address.toLowerCase()))];
  for (const email of addresses) if (!findMember(database, email)) checkInvitation({ email }, context);
  return () => {
    const unknown = addresses.filter((address) => !findMember(database, address));
    const known = addresses.flatMap((address) => findMember(database, address)?.id ?? []);
    return [...new Set([...memberIds, ...inGroups, ...known, ...inviteByMail(context, unknown)])];
  };
}
