import { getSharedKey } from 'app/_helpers/auth';
import { isSafeUrl } from 'app/_helpers/isSafeUrl';
import { onServer } from 'app/_helpers/onServer';
import { parseUrl } from 'app/_helpers/parseUrl';
import { getRestClient } from 'app/_helpers/restClient';
import { withinClick } from 'app/_helpers/withinClick';

/** Adds a field of the member's record as the query parameter `name`. `value` is the name of the field. */
export interface PluginParameter {
  name: string;
  value: string;
}

interface PluginUrlOptions {
  baseUrl: string;
  /** Adds the member's shared key, but not the session key. */
  sendSession?: boolean;
  params?: readonly PluginParameter[];
  user?: object | null;
  /** Adds the fragment of the app's own URL. */
  deepLink?: boolean;
  location?: { hash: string };
}

/** The URL of an external page with the member data that it receives. Returns '' for a script URL. */
export function getPluginUrl({
  baseUrl,
  sendSession = false,
  params = [],
  user,
  deepLink = false,
  location,
}: PluginUrlOptions) {
  const added: Record<string, string> = {};
  if (sendSession) added.shared_key = getSharedKey() || '';
  for (const { name, value } of params) {
    const field = (user as Record<string, unknown> | null | undefined)?.[value];
    if (field !== undefined && field !== null) added[name] = String(field);
  }
  const parsedUrl = addToQuery(baseUrl, added);
  return parsedUrl && deepLink ? parsedUrl + (location?.hash ?? '') : parsedUrl;
}

/** Adds query parameters to a URL and removes its fragment. Returns '' for a script URL. */
export function addToQuery(baseUrl: string, added: Record<string, string>) {
  const parsedUrl = parseUrl(onServer(baseUrl));
  if (!baseUrl || !parsedUrl || !isSafeUrl(baseUrl)) return '';
  const query = readQuery(parsedUrl.search);
  for (const [name, value] of Object.entries(added)) query.set(name, [value]);
  const { protocol, host, pathname } = parsedUrl;
  return `${protocol}//${host}${pathname}?${writeQuery(query)}`;
}

/** A null is a name without a value. */
type Query = Map<string, (string | null)[]>;

function readQuery(search: string): Query {
  const query: Query = new Map();
  for (const pair of search.slice(1).split('&').filter(Boolean)) {
    const [name = '', ...value] = pair.split('=');
    const known = query.get(decode(name)) ?? [];
    query.set(decode(name), [...known, value.length > 0 ? decode(value.join('=')) : null]);
  }
  return query;
}

function writeQuery(query: Query) {
  return [...query]
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .flatMap(([name, values]) =>
      values.map((value) => (value === null ? encode(name) : `${encode(name)}=${encode(value)}`)),
    )
    .join('&');
}

function decode(text: string) {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

interface SignOnOptions {
  /** The window or iframe in which the page opens. */
  target?: string;
  /** The endpoint that returns where to sign on. */
  src: string;
  /** "POST", or '' for a GET request. */
  submitType?: string;
}

interface SignOnAnswer {
  url?: string;
  post_params?: Record<string, string>;
}

/** Opens an external page with single sign-on. Its server returns the URL and the data to send. */
export async function openSSOLink({ target = '_blank', src, submitType = '' }: SignOnOptions) {
  if (!src) throw new Error('Unable to authenticate');
  const response = await getRestClient().get<SignOnAnswer | null>(src);
  if (!response?.url || !isSafeUrl(response.url)) throw new Error('Unable to authenticate');
  await withinClick();
  openPostLink({ target, postUrl: response.url, postParams: response.post_params ?? {}, submitType });
}

interface PostLinkOptions {
  target: string;
  postUrl: string;
  postParams: Record<string, string>;
  submitType: string;
}

function openPostLink({ target, postUrl, postParams, submitType }: PostLinkOptions) {
  const form = document.createElement('form');
  form.style.display = 'none';
  form.target = target;
  form.method = submitType;
  // The opened page may exchange messages with the app.
  form.setAttribute('rel', 'opener');
  const parsedUrl = new URL(onServer(postUrl), window.location.href);
  // Requires HTTPS, except for a path, which keeps the app's own protocol.
  if (/^http:/i.test(postUrl)) {
    parsedUrl.protocol = 'https:';
    parsedUrl.hash = '';
  }
  form.action = parsedUrl.href;
  for (const [name, value] of Object.entries(postParams)) {
    const input = document.createElement('input');
    input.type = 'text';
    input.name = name;
    input.value = value;
    form.append(input);
  }
  document.body.append(form);
  form.submit();
}
