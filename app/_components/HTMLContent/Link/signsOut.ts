import { routes } from 'app/_helpers/router/routes';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { classifyLink } from './classifyLink';

/** Whether one click on a link would end its reader's session. In a text, such an address is no link. */
export function signsOut(address: string) {
  const ownHosts = [publishedAppSettings().domain_name, window.location.host];
  return ownHosts.some((host) => classifyLink(address, host)?.pathName === routes.logout);
}
