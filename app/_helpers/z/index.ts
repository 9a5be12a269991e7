import { errorMsg } from 'app/_helpers/errorMsg';
import { addresses } from './addresses';
import { appInvitation } from './appInvitation';
import { colors } from './colors';
import { dates } from './dates';
import { environment } from './environment';
import { images } from './images';
import { legacyPage } from './legacyPage';
import { notificationTexts } from './notificationTexts';
import { pageElements } from './pageElements';
import { richTexts } from './richText';
import { session } from './session';
import { texts } from './texts';
import { versions } from './versions';

const makeZ = () => ({
  ...environment(),
  ...session,
  ...addresses,
  ...versions,
  ...colors,
  ...images,
  ...texts,
  ...dates,
  ...pageElements,
  ...legacyPage,
  ...richTexts,
  ...notificationTexts,
  ...appInvitation,
  errorMsg,
});

declare global {
  interface Window {
    z?: ReturnType<typeof makeZ>;
  }
}

/**
 * Publishes the helpers that legacy code and external scripts use. Most of them only wrap a module of the app, which
 * the app imports directly.
 */
export function publishZ() {
  window.z = makeZ();
}
