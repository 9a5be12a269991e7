import { routes } from 'app/_helpers/router/routes';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { classifyLink } from './classifyLink';

/** Whether a click on the link would end the reader's session. Texts must not contain such links. */
export function signsOut(url: string) {
  const ownHosts = [publishedAppSettings().domain_name, window.location.host];
  return ownHosts.some((host) => classifyLink(url, host)?.pathName === routes.logout);
}
