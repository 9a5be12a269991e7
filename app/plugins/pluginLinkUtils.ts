import { getSharedKey } from 'app/_helpers/auth';
import { isSafeAddress } from 'app/_helpers/isSafeAddress';
import { onServer } from 'app/_helpers/onServer';
import { parseAddress } from 'app/_helpers/parseAddress';
import { getRestClient } from 'app/_helpers/restClient';
import { withinClick } from 'app/_helpers/withinClick';

/** Adds, under `name`, the field of the user that `value` names. */
export interface PluginParameter {
  name: string;
  value: string;
}

interface PluginUrlOptions {
  baseUrl: string;
  /** Adds the member's shared key; the session key never leaves the app this way. */
  sendSession?: boolean;
  params?: readonly PluginParameter[];
  user?: object | null;
  /** Takes the fragment of the app's own address along. */
  deepLink?: boolean;
  location?: { hash: string };
}

/** The address of an outside page with what it is to know of the member; empty for one that would run as the app. */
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
  const address = addToQuery(baseUrl, added);
  return address && deepLink ? address + (location?.hash ?? '') : address;
}

/** Writes an address anew with more in its query, without its fragment; empty for one that would run as the app. */
export function addToQuery(baseUrl: string, added: Record<string, string>) {
  const address = parseAddress(onServer(baseUrl));
  if (!baseUrl || !address || !isSafeAddress(baseUrl)) return '';
  const query = readQuery(address.search);
  for (const [name, value] of Object.entries(added)) query.set(name, [value]);
  const { protocol, host, pathname } = address;
  return `${protocol}//${host}${pathname}?${writeQuery(query)}`;
}

/** A name without a value stands alone. */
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
  /** The window or frame that the signed-on page loads into. */
  target?: string;
  /** Answers with where to sign on. */
  src: string;
  /** "POST", or empty for a plain request. */
  submitType?: string;
}

interface SignOnAnswer {
  url?: string;
  post_params?: Record<string, string>;
}

/** Opens an outside page signed on: its server says where to go and what to bring along. */
export async function openSSOLink({ target = '_blank', src, submitType = '' }: SignOnOptions) {
  if (!src) throw new Error('Unable to authenticate');
  const answer = await getRestClient().get<SignOnAnswer | null>(src);
  if (!answer?.url || !isSafeAddress(answer.url)) throw new Error('Unable to authenticate');
  await withinClick();
  openPostLink({ target, postUrl: answer.url, postParams: answer.post_params ?? {}, submitType });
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
  // The opened page may have something to ask of the app.
  form.setAttribute('rel', 'opener');
  const address = new URL(onServer(postUrl), window.location.href);
  // A path leads to where the app itself comes from.
  if (/^http:/i.test(postUrl)) {
    address.protocol = 'https:';
    address.hash = '';
  }
  form.action = address.href;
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
