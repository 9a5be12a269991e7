/*
 * Fills the groups, their members and the list of rejected senders. The insert of a group returns
 * the id that its member rows need, so the group is saved before its members. Ids of the members
 * come from the caller, who must have saved the people already.
 */
import type { Database } from '../database';
import { chanceFrom } from './chance';

/** Two automatic groups, then those that administrators manage. */
const GROUPS: { name: string; description: string; color: string; everybody?: 'all' | 'external' }[] = [
  { name: 'Everybody', description: 'All who work with us', color: '#268FCE', everybody: 'all' },
  { name: 'Partners', description: 'Colleagues of other companies', color: '#A489C0', everybody: 'external' },
  { name: 'Ferry Crews', description: 'On board all year', color: '#16A086' },
  { name: 'Night Shift', description: 'Between ten and six', color: '#5F3577' },
  { name: 'First Aiders', description: 'Trained to help', color: '#CF2472' },
  { name: 'Works Council', description: 'Elected until next spring', color: '#F68028' },
  { name: 'Newcomers', description: 'Here for less than three months', color: '#6D9A35' },
];

export function addGroups(database: Database, memberIds: number[]) {
  const chance = chanceFrom(21);
  // A group without `everybody` is saved with null in that column, which sets the managed groups
  // apart from the automatic ones.
  for (const { name, description, color, everybody = null } of GROUPS) {
    const id = database.run(
      'INSERT INTO groups (name, description, background_color, everybody) VALUES (?, ?, ?, ?)',
      name,
      description,
      color,
      everybody,
    );
    // Automatic groups get no member rows. For the others, each member is drawn separately for
    // each group, so somebody can be in several groups or in none.
    const members = everybody ? [] : memberIds.filter(() => chance.happens(0.2));
    for (const memberId of members) database.run('INSERT INTO group_members VALUES (?, ?)', id, memberId);
  }
}

/** Email addresses and domains whose emails are rejected. */
export function addBlacklist(database: Database) {
  for (const sender of ['@win-a-yacht.example', 'newsletter@cheap-rope.example']) {
    database.run('INSERT INTO mail_blacklist (text) VALUES (?)', sender);
  }
}
