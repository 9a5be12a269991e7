/*
 * Registers and unregisters phones for push notifications. Both routes take the member from the
 * context and only the phone's details from the body.
 */
import type { Hono } from 'hono';
import type { Platform } from '../../context';
import { forMembers } from '../../rest';

interface Registration {
  uuid: string;
  device_token: string;
  platform: string;
}

/** Stores which phones receive which member's push notifications. */
export function deviceRoutes(app: Hono, organisation: Platform) {
  app.post(
    '/user_devices.json',
    forMembers(organisation, async (request, { database, viewer }) => {
      const { uuid, device_token, platform } = await request.req.json<Registration>();
      // The values must follow the table's column order, since the statement names no columns.
      database.run(
        'INSERT OR REPLACE INTO devices VALUES (?, ?, ?, ?)',
        uuid,
        viewer.id,
        device_token,
        platform,
      );
      return {};
    }),
  );

  app.delete(
    '/unregister/1/user_devices/1',
    forMembers(organisation, async (request, { database, viewer }) => {
      const { uuid } = await request.req.json<Registration>();
      // Also matches the member, so a phone that now belongs to someone else keeps its
      // registration. An unknown uuid deletes nothing.
      database.run('DELETE FROM devices WHERE uuid = ? AND member_id = ?', uuid, viewer.id);
      return {};
    }),
  );
}
