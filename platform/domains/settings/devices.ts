import type { Hono } from 'hono';
import type { Platform } from '../../context';
import { askerOf } from '../members/sessions';

interface Registration {
  uuid: string;
  device_token: string;
  platform: string;
}

/** Keeps which phones are to get whose push notices. */
export function deviceRoutes(app: Hono, { database }: Platform) {
  app.post('/user_devices.json', async (context) => {
    const asker = askerOf(database, context.req.header());
    if (!asker) return context.json({ error: 'Please sign in.' }, 401);
    const { uuid, device_token, platform } = await context.req.json<Registration>();
    database.run(
      'INSERT OR REPLACE INTO devices VALUES (?, ?, ?, ?)',
      uuid,
      asker.id,
      device_token,
      platform,
    );
    return context.json({});
  });

  app.delete('/unregister/1/user_devices/1', async (context) => {
    const asker = askerOf(database, context.req.header());
    if (!asker) return context.json({ error: 'Please sign in.' }, 401);
    const { uuid } = await context.req.json<Registration>();
    database.run('DELETE FROM devices WHERE uuid = ? AND member_id = ?', uuid, asker.id);
    return context.json({});
  });
}
