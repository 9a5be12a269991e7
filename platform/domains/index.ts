/*
 * Collects the platform's domains in one read-only list, so that other code can go through them
 * without knowing each by name. A new domain needs both an import and an entry in the list.
 */
import type { Domain } from '../domain';
import { chat } from './chat';
import { dashboards } from './dashboards';
import { follows } from './follows';
import { forms } from './forms';
import { members } from './members';
import { menu } from './menu';
import { miniApps } from './miniApps';
import { notifications } from './notifications';
import { plugins } from './plugins';
import { posts } from './posts';
import { rooms } from './rooms';
import { search } from './search';
import { settings } from './settings';

export const domains: readonly Domain[] = [
  settings,
  members,
  rooms,
  forms,
  posts,
  notifications,
  search,
  follows,
  menu,
  plugins,
  miniApps,
  dashboards,
  chat,
];
