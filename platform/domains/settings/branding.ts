/*
 * Lets super administrators restyle the app and serves the pictures they upload. One form post
 * stores the colors together under `branding` and each picture under the name of its field.
 * savedBranding turns both into client settings, with URLs that lead to the picture routes. These
 * routes read the stored picture on each request, so an upload shows without a restart.
 */
import type { Hono } from 'hono';
import { type Platform, refuse } from '../../context';
import type { Database } from '../../database';
import { forMembers } from '../../rest';
import { isAtLeast } from '../members/rights';
import { readSetting, saveSetting } from './tables';

/** For each field of the form, the setting that holds the picture's URL. The app icon always exists. */
const PICTURES = {
  app_icon: { setting: 'app_icon_url', path: '/fullIcon/1/views' },
  app_logo: { setting: 'app_logo', path: '/branding/app_logo' },
};

interface Picture {
  type: string;
  /** Part of the picture's URL, so that browsers fetch a changed picture. */
  saved: number;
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
  const pictures = Object.entries(PICTURES).flatMap(([name, { setting, path }]) => {
    const picture = readSetting<Picture>(database, name);
    // A logo saved at 5000 gives `/branding/app_logo?5000` after the origin. Without a saved
    // picture the setting is left out entirely, so that it can't overwrite the caller's default.
    return picture ? [[setting, `${origin}${path}?${picture.saved}`]] : [];
  });
  return { theme_settings, app_settings: { ...colors, ...Object.fromEntries(pictures) } };
}

/**
 * Expects six hex digits without the number sign: `1f6f78` becomes `#1f6f78`, while `#1f6f78` is
 * refused. An empty field gives undefined, which disappears when the colors are saved as JSON.
 */
function asColor(digits: unknown) {
  if (!digits) return undefined;
  if (!/^[\da-f]{6}$/i.test(String(digits))) refuse('Enter a valid color.');
  return `#${digits}`;
}

export function brandingRoutes(app: Hono, platform: Platform) {
  const { database } = platform;
  app.post(
    '/spinup.json',
    forMembers(platform, async (request, context) => {
      if (!isAtLeast('super', context.viewer)) refuse('Only a super administrator can restyle the app.');
      const form = await request.req.parseBody();
      const colors: Colors = {
        theme_color_a: asColor(form.theme_color),
        theme_color_b: asColor(form.secondary_theme_color),
        theme_settings: typeof form.theme_settings === 'string' ? JSON.parse(form.theme_settings) : undefined,
      };
      // The colors and the theme's JSON are checked before this first write, so a refused color
      // changes nothing.
      saveSetting(database, 'branding', colors);
      for (const name of Object.keys(PICTURES)) {
        const file = form[name];
        // A field without an upload isn't a File, so the picture saved earlier stays.
        if (!(file instanceof File)) continue;
        const content = Buffer.from(await file.arrayBuffer()).toString('base64');
        saveSetting(database, name, { type: file.type, saved: Date.now(), content });
      }
      return {};
    }),
  );

  for (const [name, { path }] of Object.entries(PICTURES)) {
    app.get(path, (context, next) => {
      const picture = readSetting<Picture>(database, name);
      // Passes the request on to a later route for the same path, which can serve a default
      // picture.
      if (!picture) return next();
      return context.body(Buffer.from(picture.content, 'base64'), 200, { 'Content-Type': picture.type });
    });
  }
}
