import {
  checkLoginCredentialsError,
  checkLoginCredentialsSuccess,
  type LoginOutcome,
} from 'app/_actions/loginAuthActions';
import { resolvePath } from 'react-router';
import { isLoggedIn } from './auth';
import { appScheme } from './auth/useHandleOpenUrl';
import { goTo } from './router/goTo';
import { routes } from './router/routes';

/** Parameters that the app has read by now. They must not stay in the URL, since some contain session keys. */
const HANDED_OVER = ['session_key', 'shared_key', 'zelMainUrl', 'error_msg', 'tmpSsoRedirect'];

/**
 * Opens the page that a URL with the app's own scheme names, and reports to the legacy store whether the member is
 * signed in.
 */
export function openLinkedPages(report: (outcome: LoginOutcome) => void) {
  const read = window.handleOpenURL;
  window.handleOpenURL = (url) => {
    read?.(url);
    window.setTimeout(() => {
      const page = pageIn(url);
      if (!page) return;
      const error = page.searchParams.get('error_msg');
      if (isLoggedIn()) {
        report(checkLoginCredentialsSuccess(true));
        for (const name of HANDED_OVER) page.searchParams.delete(name);
        const { pathname } = resolvePath(page.pathname);
        // Any website can open such a URL, so it must not sign the member out.
        if (pathname !== routes.home && pathname !== routes.logout)
          goTo(`${pathname}${page.search}${page.hash}`);
      } else if (error) {
        report(checkLoginCredentialsError(false, error));
      }
    }, 10);
  };
}

/** "comtaluvrenall://rooms/5?x=1" opens "/rooms/5?x=1". */
function pageIn(url: string) {
  const scheme = `${appScheme()}:`;
  if (!url.startsWith(scheme)) return undefined;
  return new URL(url.slice(scheme.length).replace(/^\/*/, '/'), window.location.origin);
}
