import { now } from '../context';
import type { Database } from '../database';
import { chanceFrom } from './chance';
import { addForms } from './forms';
import { addPeople } from './people';
import { addPosts } from './posts';
import { addChats, addRooms } from './rooms';
import { addWaysToSignIn } from './signIns';
import { addSources } from './sources';

/** Makes the sample organisation in an empty database. */
export function fillWithSample(database: Database) {
  const chance = chanceFrom(7);
  database.together(() => {
    const memberIds = addPeople(database);
    const rooms = addRooms(database, memberIds, addForms(database), chance);
    addChats(database, memberIds);
    addPosts(database, rooms, chance, now());
    addWaysToSignIn(database);
    addSources(database);
  });
}
