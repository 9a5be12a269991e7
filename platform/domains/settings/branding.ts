import type { Hono } from 'hono';
import type { Platform } from '../../context';
import type { Database } from '../../database';
import { askerOf } from '../members/sessions';
import { isAppAdmin } from '../rooms/rights';
import { readSetting, saveSetting } from './tables';

const PICTURES = ['app_icon', 'app_logo'] as const;

interface Picture {
  type: string;
  /** Base64. */
  content: string;
}

interface Colors {
  theme_color_a?: string;
  theme_color_b?: string;
  theme_settings?: unknown;
}

const addressOf = (picture: string) => `/branding/${picture}`;

/** What administrators have saved of the app's look, as it goes into the settings. */
export function savedBranding(database: Database, origin: string) {
  const { theme_settings, ...colors } = readSetting<Colors>(database, 'branding') ?? {};
  const pictures = PICTURES.filter((name) => readSetting(database, name)).map((name) => [
    name,
    `${origin}${addressOf(name)}`,
  ]);
  return { theme_settings, app_settings: { ...colors, ...Object.fromEntries(pictures) } };
}

const asColor = (digits: unknown) => (digits ? `#${digits}` : undefined);

export function brandingRoutes(app: Hono, { database }: Platform) {
  app.post('/spinup.json', async (context) => {
    const asker = askerOf(database, context.req.header());
    if (!asker || !isAppAdmin(asker)) return context.json({ error: 'Only administrators can do that.' }, 403);
    const form = await context.req.parseBody();
    const colors: Colors = {
      theme_color_a: asColor(form.theme_color),
      theme_color_b: asColor(form.secondary_theme_color),
      theme_settings: typeof form.theme_settings === 'string' ? JSON.parse(form.theme_settings) : undefined,
    };
    saveSetting(database, 'branding', colors);
    for (const name of PICTURES) {
      const file = form[name];
      if (!(file instanceof File)) continue;
      const content = Buffer.from(await file.arrayBuffer()).toString('base64');
      saveSetting(database, name, { type: file.type, content });
    }
    return context.json({});
  });

  for (const name of PICTURES) {
    app.get(addressOf(name), (context) => {
      const picture = readSetting<Picture>(database, name);
      if (!picture) return context.notFound();
      return context.body(Buffer.from(picture.content, 'base64'), 200, { 'Content-Type': picture.type });
    });
  }
}
