import { authHandler, getAuthHeaders, getMainDomain, getSentKey } from './auth';
import { phrase } from './phrase';
import { unreachable } from './restClient';
import { withoutNulls } from './withoutNulls';

const isAbsolute = (url: string) => /^https?:\/\//i.test(url);

/** Session keys are sent to the tenant's own server only. */
async function send(url: string, init: RequestInit) {
  const domain = getMainDomain();
  const fullUrl = isAbsolute(url) ? url : `${domain}${url}`;
  const isOwnServer = !isAbsolute(url) || (domain && new URL(url).origin === new URL(domain).origin);
  const headers = {
    ...(isOwnServer && getAuthHeaders()),
    'X-Taluvren-Native': 'yes',
    'X-Requested-With': 'XMLHttpRequest',
  };
  const sentKey = getSentKey();
  const response = await fetch(fullUrl, { headers, ...init }).catch((error: unknown) => {
    throw init.signal?.aborted ? error : unreachable();
  });
  return isOwnServer ? authHandler(response, sentKey) : response;
}

/**
 * The REST client of the legacy screens. Resolves with the body even for an error status, so callers check it for an
 * error.
 */
export async function request<Body>(url: string, init: RequestInit = {}): Promise<Body> {
  const response = await send(url, init);
  return response.json();
}

export default request;

/**
 * Like `request`, but rejects with the server's message if the request failed. Use it for mutations, and for anything
 * else that must not fail silently. Resolves to undefined if the response has no body.
 */
export async function checkedRequest<Body>(url: string, init: RequestInit = {}): Promise<Body | undefined> {
  const response = await send(url, init);
  const body = readBody(await response.text());
  const refusal = [body?.file_error, body?.error, body?.errors].find(isFilled);
  if (!response.ok || refusal) throw new Error(wordsOf(refusal) || phrase('encountered_error'));
  return body as Body | undefined;
}

function readBody(text: string): Record<string, unknown> | undefined {
  try {
    return withoutNulls(JSON.parse(text)) ?? undefined;
  } catch {
    return undefined;
  }
}

const isFilled = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

function wordsOf(refusal: unknown) {
  const first = Array.isArray(refusal) ? refusal[0] : refusal;
  const words = typeof first === 'object' && first !== null && 'message' in first ? first.message : first;
  return typeof words === 'string' ? words : '';
}
