import 'app/_css/client-main/avatars.css';
import 'app/_css/client-main/loader.css';
import 'app/_fonts/fonts.css';
import type { LoginOutcome } from 'app/_actions/loginAuthActions';
import { publishZelBridge } from 'app/_classes/ZeltoNativeBridge';
import { publishLegacyIcons } from 'app/_fonts/legacyIcons';
import { publishBrowserInfo } from './browserInfo';
import { publishDomLibrary } from './DomLibraryOverride';
import { openLinkedPages } from './MobileLoadCheck';
import { publishZ } from './z';

/** Sets up the globals that legacy code and external scripts expect, before the first legacy screen opens. */
export function prepareLegacyPage(report: (outcome: LoginOutcome) => void) {
  publishBrowserInfo();
  publishZ();
  publishLegacyIcons();
  publishDomLibrary();
  publishZelBridge();
  openLinkedPages(report);
}
