import { getAuthHeaders, getMainDomain } from './auth';

/** An answer that says no, with whatever the server wrote into it. */
export class RestError extends Error {
  constructor(
    readonly status: number,
    readonly data: unknown,
    message: string,
  ) {
    super(message);
    this.name = 'RestError';
  }
}

type Params = Record<string, string | number | undefined>;

async function readBody(response: Response): Promise<unknown> {
  const text = await response.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Makes the client for REST calls, with the keys stored at this moment. Paths are relative to the tenant's server;
 * an absolute address is used as it stands. A failed request or an answer that says no throws.
 */
export function getRestClient(baseUrl?: string) {
  const base = baseUrl && /^https?:\/\//i.test(baseUrl) ? baseUrl : getMainDomain();
  const headers = new Headers({
    ...getAuthHeaders(),
    'X-Taluvren-Native': 'yes',
    'X-Requested-With': 'XMLHttpRequest',
  });

  /** `Answer` is what the caller reads from the body; nothing checks it. */
  async function send<Answer>(
    method: string,
    path: string,
    body?: unknown,
    params: Params = {},
  ): Promise<Answer> {
    const address = new URL(path, base || window.location.href);
    for (const [name, value] of Object.entries(params)) {
      if (value !== undefined) address.searchParams.append(name, String(value));
    }
    const isForm = body instanceof FormData;
    const requestHeaders = new Headers(headers);
    if (body !== undefined && !isForm) requestHeaders.set('Content-Type', 'application/json');
    const response = await fetch(address, {
      method,
      headers: requestHeaders,
      body: isForm ? body : body === undefined ? undefined : JSON.stringify(body),
    });
    const data = await readBody(response);
    if (!response.ok)
      throw new RestError(response.status, data, response.statusText || `Error ${response.status}`);
    return data as Answer;
  }

  return {
    get: <Answer>(path: string, params?: Params) => send<Answer>('GET', path, undefined, params),
    post: <Answer>(path: string, body?: unknown) => send<Answer>('POST', path, body),
    put: <Answer>(path: string, body?: unknown) => send<Answer>('PUT', path, body),
    delete: <Answer>(path: string, body?: unknown) => send<Answer>('DELETE', path, body),
  };
}
