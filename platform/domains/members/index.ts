/*
 * Assembles the members domain from the modules beside it, merging their queries, mutations and
 * subscriptions into one object for each kind. Names have to be unique across the merged modules:
 * if two shared one, the later spread would silently replace the earlier.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { administrationMutations } from './administration';
import { blacklistMutations, blacklistQueries } from './blacklist';
import { emailMutations, emailRoutes } from './emails';
import { groupMutations } from './groups';
import { invitationMutations } from './invitations';
import { listQueries, listSubscriptions } from './lists';
import { pictureRoutes } from './pictures';
import { presenceMutations, presenceQueries, presenceSubscriptions } from './presence';
import { profileMutations, profileQueries, profileRoutes } from './profiles';
import { memberRecord } from './records';
import { settingsMutations, settingsQueries } from './settings';
import { signInRoutes } from './signIn';
import { switchRoutes } from './switching';
import { watchTimeMutations } from './watchTime';

export const members: Domain = {
  queries: {
    // Takes no id, because the viewer is already in the context; members can thus read just their
    // own settings here.
    getMySettings: (_: unknown, { viewer }: Context) => memberRecord(viewer),
    ...profileQueries,
    ...listQueries,
    ...presenceQueries,
    ...settingsQueries,
    ...blacklistQueries,
  },
  mutations: {
    ...profileMutations,
    ...emailMutations,
    ...groupMutations,
    ...administrationMutations,
    ...invitationMutations,
    ...presenceMutations,
    ...settingsMutations,
    ...blacklistMutations,
    ...watchTimeMutations,
  },
  subscriptions: { ...listSubscriptions, ...presenceSubscriptions },
  routes: (app, platform) => {
    // All of these register on the same app. Hono tries handlers in the order of registration, so
    // the order would matter if paths overlapped.
    for (const addRoutes of [signInRoutes, switchRoutes, profileRoutes, pictureRoutes, emailRoutes]) {
      addRoutes(app, platform);
    }
  },
};
