import type { Hono } from 'hono';
import type { Platform } from '../../context';
import type { Database } from '../../database';
import { forMembers } from '../../rest';
import { requireAdmin } from './administration';
import { readSetting, saveSetting } from './tables';

/** Where each picture is found. An app always has an icon there, its own or the sample's. */
const PICTURES = { app_icon: '/fullIcon/1/views', app_logo: '/branding/app_logo' };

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

/** What administrators have saved of the app's look, as it goes into the settings. */
export function savedBranding(database: Database, origin: string) {
  const { theme_settings, ...colors } = readSetting<Colors>(database, 'branding') ?? {};
  const pictures = Object.entries(PICTURES)
    .filter(([name]) => readSetting(database, name))
    .map(([name, path]) => [name, `${origin}${path}`]);
  return { theme_settings, app_settings: { ...colors, ...Object.fromEntries(pictures) } };
}

const asColor = (digits: unknown) => (digits ? `#${digits}` : undefined);

export function brandingRoutes(app: Hono, platform: Platform) {
  const { database } = platform;
  app.post(
    '/spinup.json',
    forMembers(platform, async (request, context) => {
      requireAdmin(context);
      const form = await request.req.parseBody();
      const colors: Colors = {
        theme_color_a: asColor(form.theme_color),
        theme_color_b: asColor(form.secondary_theme_color),
        theme_settings: typeof form.theme_settings === 'string' ? JSON.parse(form.theme_settings) : undefined,
      };
      saveSetting(database, 'branding', colors);
      for (const name of Object.keys(PICTURES)) {
        const file = form[name];
        if (!(file instanceof File)) continue;
        const content = Buffer.from(await file.arrayBuffer()).toString('base64');
        saveSetting(database, name, { type: file.type, content });
      }
      return {};
    }),
  );

  for (const [name, path] of Object.entries(PICTURES)) {
    app.get(path, (context, next) => {
      const picture = readSetting<Picture>(database, name);
      if (!picture) return next();
      return context.body(Buffer.from(picture.content, 'base64'), 200, { 'Content-Type': picture.type });
    });
  }
}
