import { isLoggedIn } from './auth';
import { appScheme } from './auth/useHandleOpenUrl';
import { goTo } from './router/goTo';

/** Where a link comes from and whom it signs in has been read by then, and is nobody's business in an address. */
const HANDED_OVER = ['session_key', 'shared_key', 'zelMainUrl', 'error_msg', 'tmpSsoRedirect'];

/** From now on an address of the app's own scheme also opens the page that it names. */
export function openLinkedPages() {
  const read = window.handleOpenURL;
  window.handleOpenURL = (url) => {
    read?.(url);
    window.setTimeout(() => {
      const path = pathIn(url);
      if (path && isLoggedIn()) goTo(path);
    }, 10);
  };
}

/** "comtaluvrenall://rooms/5?x=1" names "/rooms/5?x=1". */
function pathIn(url: string) {
  const scheme = `${appScheme()}:`;
  if (!url.startsWith(scheme)) return undefined;
  const page = new URL(url.slice(scheme.length).replace(/^\/*/, '/'), window.location.origin);
  for (const name of HANDED_OVER) page.searchParams.delete(name);
  return page.pathname === '/' ? undefined : `${page.pathname}${page.search}${page.hash}`;
}
