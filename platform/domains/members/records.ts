import { type Platform, refuse } from '../../context';
import type { Member } from './tables';

/** A member as colleagues see them. */
export function memberRecord(member: Member) {
  return {
    id: member.id,
    displayName: member.display_name,
    avatarSrc: member.avatar_src,
    alias: member.alias,
    username: member.username,
    email: member.email,
    adminLevel: member.admin_level,
    external: member.external === 1,
    disabled: member.disabled === 1,
  };
}

export function memberById({ database }: Pick<Platform, 'database'>, id: number) {
  const member = database.one<Member>('SELECT * FROM members WHERE id = ?', id);
  return member ? memberRecord(member) : refuse('This member is not here any more.');
}
