import type { Domain } from '../../domain';
import { askerOf } from '../members/sessions';
import { phrases } from './phrases';

export const settings: Domain = {
  queries: { alive: () => true },
  routes: (app, platform) => {
    app.get('/app_settings.json', (context) => {
      const asker = askerOf(platform.database, context.req.header());
      return context.json({
        app_settings: { ...APP_SETTINGS, graphql_server: new URL(context.req.url).origin },
        available_languages: [{ code: 'en', language: 'English', region: 'US' }],
        language_map: phrases,
        user_combined_code: 'en',
        user_settings: asker ? { id: asker.id } : {},
      });
    });
  },
};

const APP_SETTINGS = {
  app_name: 'Harbour & Pine',
  app_logo: '/logo.svg',
  theme_color_a: '#1F6F78',
  dark_mode_available: 1,
  about_us: '<p>Harbour &amp; Pine runs ferries, guest houses and a boatyard on the northern coast.</p>',
};
