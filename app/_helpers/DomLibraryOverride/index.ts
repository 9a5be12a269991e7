import { getAuthHeaders, getMainDomain } from 'app/_helpers/auth';
import { errorMsg } from 'app/_helpers/errorMsg';
import { phrase } from 'app/_helpers/phrase';
import $ from 'jquery';
import { recogniseGestures } from './gestures';
import { highlight } from './highlight';
import { plugins } from './plugins';

declare global {
  interface Window {
    $?: typeof $;
  }
}

/** Publishes the global `$` for external scripts, with session headers, gestures and plug-ins. */
export function publishDomLibrary() {
  window.$ = $;
  $.fn.extend(plugins);
  $.extend({ highlight });
  $.ajaxPrefilter((options) => {
    if (isOwnServer(options.url)) options.headers = { ...getAuthHeaders(), ...options.headers };
  });
  $(document).on('ajaxError', (_event, response, { url }) => showFailure(response, url));
  $(document.body).on('click', 'a', (event) => {
    // Only for links without a target; links in posts keep working.
    if (/^#?$/.test(event.currentTarget.getAttribute('href') ?? '')) event.preventDefault();
  });
  recogniseGestures(document.body);
  $(window).on('focus blur', () => window.dispatchEvent(new CustomEvent('resize')));
}

/** Session keys are sent to the tenant's own server only. */
function isOwnServer(url = '') {
  const origins = [window.location.origin, getMainDomain() && new URL(getMainDomain()).origin];
  return (
    URL.canParse(url, window.location.href) && origins.includes(new URL(url, window.location.href).origin)
  );
}

function showFailure({ status, statusText }: JQuery.jqXHR, url = '') {
  if (/pulse|http:/.test(url) || statusText === 'abort') return;
  if (status === 401) window.location.assign('/');
  if (status === 405) errorMsg(new Error(phrase('err_removed')));
  if (status === 429) errorMsg(new Error(phrase('requests_throttled')));
  if (status === 506) retryPage();
}

/** The server is starting up. The reload counts its attempts in the URL. */
function retryPage() {
  const retry = Number(/retry=(\d+)/.exec(window.location.href)?.[1] ?? 1);
  if (retry >= 5) return;
  errorMsg(new Error(`There was an error. Retry (${retry} of 5)`));
  window.setTimeout(() => window.location.assign(`/error?retry=${retry}`), 2000 * retry);
}
