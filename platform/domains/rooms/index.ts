/*
 * Gathers the queries, mutations and routes for rooms from their modules into the one object that
 * the platform reads as a domain. The resolver names become keys of the merged objects, so a
 * repeated name would replace the earlier resolver.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { createChatRoom } from './chats';
import { listQueries } from './lists';
import { managementMutations } from './management';
import { getRoomUsersCSV, serveMemberExports } from './memberExport';
import { membershipMutations } from './membership';
import { getProfileReport } from './profileReport';
import { roomRecord } from './records';
import { visibleRoom } from './rights';
import { roomCreatorRoutes } from './roomCreator';
import { subscriptionMutations } from './subscriptions';

export const rooms: Domain = {
  queries: {
    // A room that visibleRoom doesn't return gives null instead of an error.
    getRoom: ({ roomId }: { roomId: number }, context: Context) => {
      const room = visibleRoom(context, roomId);
      return room ? roomRecord(room, context) : null;
    },
    ...listQueries,
    getRoomUsersCSV,
    getProfileReport,
  },
  mutations: { ...membershipMutations, createChatRoom, ...managementMutations, ...subscriptionMutations },
  routes: (app, platform) => {
    serveMemberExports(app, platform);
    roomCreatorRoutes(app, platform);
  },
};
