/*
 * Builds a whole sample organization by running one filler per area on the same database. People
 * come first, because their ids go to the groups, follows, profiles, rooms and chats. Forms, rooms
 * and chats are likewise handed on to the steps that refer to them.
 */
import { now } from '../context';
import { type Database, openDatabase } from '../database';
import { chanceFrom } from './chance';
import { addChats, addTalk } from './chats';
import { addFollows } from './follows';
import { addForms } from './forms';
import { addBlacklist, addGroups } from './groups';
import { addMenu } from './menu';
import { addMiniApps } from './miniApps';
import { addNotifications } from './notifications';
import { addPeople } from './people';
import { addPlugins } from './plugins';
import { addPosts } from './posts';
import { addProfiles } from './profiles';
import { addResponses } from './responses';
import { addRooms } from './rooms';
import { addSavedSearches } from './savedSearches';
import { addWaysToSignIn } from './signIns';
import { addSources } from './sources';
import { addSpecialPosts } from './specialPosts';
import { addViews } from './views';

/** Saves the sample organization to a file that tests copy. */
export function makeSampleFile(file: string) {
  openDatabase(file, fillWithSample).close();
}

/** Creates the sample organization in an empty database. */
export function fillWithSample(database: Database) {
  // The same object goes to the rooms, the posts and the talk, while the groups make their own.
  const chance = chanceFrom(7);
  const memberIds = addPeople(database);
  addGroups(database, memberIds);
  addBlacklist(database);
  addFollows(database, memberIds);
  const forms = addForms(database);
  addProfiles(database, memberIds, now());
  const rooms = addRooms(database, memberIds, forms, chance);
  const chats = addChats(database, memberIds);
  // The menu and the plug-ins take no ids but look up rooms by name, and the plug-ins also groups.
  // Run earlier, the menu would keep bare names instead of links, and the plug-ins would save 0 as
  // the id.
  addMenu(database);
  addPlugins(database);
  addMiniApps(database, now());
  addPosts(database, rooms, chance, now());
  addSpecialPosts(database, rooms, forms, chance, now());
  addResponses(database, now());
  addViews(database, now());
  addNotifications(database, now());
  addSavedSearches(database, now());
  addWaysToSignIn(database);
  addSources(database);
  addTalk(database, chats, chance, now());
}
