import { CONFIG } from 'app/config';

const BADGES = `${CONFIG.pluginServerUrl}/utils/images/store_badge/v1`;

/** Badges that link to the phone app in the stores. */
export const STORE_BADGES = { apple: `${BADGES}/app_store.svg`, google: `${BADGES}/play_store.png` };
