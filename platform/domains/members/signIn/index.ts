/*
 * Registers the routes of the sign-in modules on one shared app. Several modules use
 * `/login.json`, but with different HTTP methods, so their handlers don't compete for the same
 * request.
 */
import type { Hono } from 'hono';
import type { Platform } from '../../../context';
import { claimRoutes } from './claim';
import { loginPluginRoutes } from './loginPlugin';
import { passwordResetRoutes } from './passwordReset';
import { sessionRoutes } from './session';
import { singleSignOnRoutes } from './singleSignOn';

/** The routes that need no session, and signing out. */
export function signInRoutes(app: Hono, platform: Platform) {
  const parts = [sessionRoutes, singleSignOnRoutes, passwordResetRoutes, claimRoutes, loginPluginRoutes];
  for (const addRoutes of parts) addRoutes(app, platform);
}
