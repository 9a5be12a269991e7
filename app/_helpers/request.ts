import { authHandler, getAuthHeaders, getMainDomain, getSentKey } from './auth';
import { phrase } from './phrase';
import { unreachable } from './restClient';
import { withoutNulls } from './withoutNulls';

const isAbsolute = (url: string) => /^https?:\/\//i.test(url);

/** The session's keys go to the organisation's own server alone. */
async function send(url: string, init: RequestInit) {
  const domain = getMainDomain();
  const address = isAbsolute(url) ? url : `${domain}${url}`;
  const isOwnServer = !isAbsolute(url) || (domain && new URL(url).origin === new URL(domain).origin);
  const headers = {
    ...(isOwnServer && getAuthHeaders()),
    'X-Taluvren-Native': 'yes',
    'X-Requested-With': 'XMLHttpRequest',
  };
  const sentKey = getSentKey();
  const response = await fetch(address, { headers, ...init }).catch((error: unknown) => {
    throw init.signal?.aborted ? error : unreachable();
  });
  return isOwnServer ? authHandler(response, sentKey) : response;
}

/**
 * The older screens' way to the server. It resolves with the body also when the server has refused, so callers look
 * for an error in it.
 */
export async function request<Body>(url: string, init: RequestInit = {}): Promise<Body> {
  const response = await send(url, init);
  return response.json();
}

export default request;

/**
 * The same for changes, and for whatever else must not fail in silence: a refusal rejects with the server's words. What
 * was done resolves with the body, or with nothing where the server had nothing to say.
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
