/*
 * Gathers the settings resolvers and routes into one domain and builds the settings document that
 * the client loads. That document layers fixed defaults, the saved branding and values worked out
 * from the database and the request. It is also sent to visitors who aren't signed in, with the
 * default language and empty user settings.
 */
import type { Domain } from '../../domain';
import { privateMessageForm, profileForm } from '../forms/records';
import { viewerOf } from '../members/sessions';
import type { Member } from '../members/tables';
import { premadeRooms } from '../rooms/premadeRooms';
import {
  addLDAPAuth,
  getExternalSyncSettings,
  getShowHideSettings,
  setShowHideSetting,
} from './administration';
import { brandingRoutes, savedBranding } from './branding';
import { deviceRoutes } from './devices';
import { LANGUAGES, languageOf, phrasesIn, setLanguage } from './languages';
import { logoRoutes } from './logos';
import { storeBadgeRoutes } from './storeBadges';

export const settings: Domain = {
  queries: {
    alive: () => true,
    getShowHideSettings,
    getExternalSyncSettings,
    // The platform has no editor settings of its own, so the client uses its defaults.
    getFroalaSettings: () => ({ id: 1, settings: null }),
  },
  mutations: { setShowHideSetting, setLanguage, addLDAPAuth },
  routes: (app, platform) => {
    const { database } = platform;
    app.get('/app_settings.json', (context) => {
      const viewer = viewerOf(database, context.req.header());
      const language = languageOf(database, viewer?.id);
      // Absolute URLs, since the phone app loads its pages from the device.
      const { origin, host } = new URL(context.req.url);
      const { app_settings, theme_settings } = savedBranding(database, origin);
      // Later entries win within `app_settings`: fixed defaults, default pictures, saved branding,
      // then the computed values. A saved `theme_color_a` of `#000000` thus replaces `#1F6F78`,
      // while a color that wasn't saved is absent and leaves the default in place.
      return context.json({
        app_settings: {
          ...APP_SETTINGS,
          app_icon_url: `${origin}/fullIcon/1/views`,
          app_logo: `${origin}/logo.svg`,
          ...app_settings,
          private_message_form_id: privateMessageForm(database).id,
          profile_form_id: profileForm(database).id,
          room_creation: { room_premade_options: premadeRooms(database) },
          graphql_server: origin,
          domain_name: host,
        },
        theme_settings,
        available_languages: LANGUAGES,
        language_map: phrasesIn(language),
        user_combined_code: language,
        user_settings: viewer ? legacyRecord(viewer) : {},
      });
    });
    // Has to come before logoRoutes, because both register `/fullIcon/1/views`. The branding
    // handler passes the request on while no icon has been uploaded; in the other order the
    // default icon would answer and an uploaded one would never be seen.
    brandingRoutes(app, platform);
    logoRoutes(app);
    deviceRoutes(app, platform);
    storeBadgeRoutes(app);
  },
};

/** The signed-in member in the format of the legacy screens. */
const legacyRecord = (member: Member) => ({
  id: member.id,
  user_id: member.id,
  alias: member.alias,
  display_user_name: member.display_name,
  email: member.email,
  first_name: member.first_name,
  last_name: member.last_name,
  user_avatar_src: member.avatar_src,
  admin_level: member.admin_level,
});

/**
 * Can stand below the code that uses it, because the route reads it only when a request arrives,
 * after the module has loaded.
 */
const APP_SETTINGS = {
  zelapp_id: 1,
  app_name: 'Harbour & Pine',
  theme_color_a: '#1F6F78',
  dark_mode_available: 1,
  mobile_info: {
    itunes_app_link: 'https://apps.example/harbour-pine',
    android_app_link: 'https://play.example/harbour-pine',
    apple_native_link: 'comharbourpinecrew://',
    android_native_link: 'comharbourpinecrew://',
  },
  mobile_versions: { ios: '3.2.0', android: '3.2.0' },
  about_us: '<p>Harbour &amp; Pine runs ferries, guest houses and a boatyard on the northern coast.</p>',
};
