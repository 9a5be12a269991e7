import { getSessionKey, getSharedKey } from 'app/_helpers/auth';
import { openExternalLink } from 'app/native/openExternalLink';
import { addToQuery } from 'app/plugins/pluginLinkUtils';

interface Link {
  href?: unknown;
  addAuthParams?: boolean;
}

/** Opens a page outside the app. The session keys are added only if an iframe of the app's own page requests it. */
export function handleInAppBrowserOpen({ data, source }: MessageEvent<Link>) {
  const { href, addAuthParams = false } = data;
  const isFrame = [...document.querySelectorAll('iframe')].some(
    ({ contentWindow }) => contentWindow === source,
  );
  const keys = { session_key: getSessionKey() || '', shared_key: getSharedKey() || '' };
  const url = addToQuery(String(href ?? ''), addAuthParams && isFrame ? keys : {});
  if (url) openExternalLink(url);
}
