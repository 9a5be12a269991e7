/*
 * Builds a client whose base address and headers are read once, at creation, and shared by its
 * requests. Calls with a JSON or form body go through `fetch`, uploads with progress through
 * XMLHttpRequest, and both hand status and text to the same `read`, so they fail alike: RestError
 * for an error status, the `unreachable` error when no complete response arrives.
 */
import { getAuthHeaders, getMainDomain } from './auth';

/** A response with an error status, with its body. */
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

/**
 * Returns the error instead of throwing it, so that it fits both `throw` and a promise's `reject`.
 */
export const unreachable = () =>
  new Error('The server can’t be reached. Please check your connection and try again.');

type Params = Record<string, string | number | undefined>;

/**
 * Text that isn't JSON, such as an HTML error page, is passed on unchanged.
 */
function readBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Creates a REST client with the current session keys. Paths are relative to the tenant's server; absolute URLs are
 * used as they are. Rejects on network errors and error statuses.
 */
export function getRestClient(baseUrl?: string) {
  const base = baseUrl && /^https?:\/\//i.test(baseUrl) ? baseUrl : getMainDomain();
  const headers = new Headers({
    ...getAuthHeaders(),
    'X-Taluvren-Native': 'yes',
    'X-Requested-With': 'XMLHttpRequest',
  });

  // An absolute path ignores the base, and one with a leading slash replaces the base's whole
  // path.
  const resolveUrl = (path: string) => new URL(path, base || window.location.href);

  function read(status: number, statusText: string, text: string) {
    const data = readBody(text);
    if (status >= 500)
      throw new RestError(
        status,
        data,
        `Something went wrong on the server (${status}). Please try again later.`,
      );
    // HTTP/2 has no status text, so a 404 there reads "Error 404".
    if (status < 200 || status >= 300) throw new RestError(status, data, statusText || `Error ${status}`);
    return data;
  }

  /** `Answer` is the type that the caller expects of the body. It isn't validated. */
  async function send<Answer>(
    method: string,
    path: string,
    body?: unknown,
    params: Params = {},
  ): Promise<Answer> {
    const url = resolveUrl(path);
    for (const [name, value] of Object.entries(params)) {
      // `{ page: 2, sort: undefined }` adds only `page=2`; a query already in the path is kept.
      if (value !== undefined) url.searchParams.append(name, String(value));
    }
    const isForm = body instanceof FormData;
    // A copy, so that the content type doesn't stay in the shared headers. For a form the browser
    // sets it itself, with the boundary that separates the fields.
    const requestHeaders = new Headers(headers);
    if (body !== undefined && !isForm) requestHeaders.set('Content-Type', 'application/json');
    const request = {
      method,
      headers: requestHeaders,
      body: isForm ? body : body === undefined ? undefined : JSON.stringify(body),
    };
    let response: Response;
    let text: string;
    try {
      response = await fetch(url, request);
      // Inside the `try`, because the connection can also break while the body arrives. `read`
      // stays outside, or its RestError would be replaced.
      text = await response.text();
    } catch {
      throw unreachable();
    }
    return read(response.status, response.statusText, text) as Answer;
  }

  /** Posts a form and reports upload progress, which `fetch` can't do. */
  function upload<Answer>(
    path: string,
    form: FormData,
    onProgress?: (progress: ProgressEvent) => void,
    signal?: AbortSignal,
  ) {
    return new Promise<Answer>((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('POST', resolveUrl(path));
      for (const [name, value] of headers) request.setRequestHeader(name, value);
      if (onProgress) request.upload.onprogress = onProgress;
      request.onload = () => {
        // An error thrown in an event handler wouldn't reject the promise, so it is passed on by
        // hand.
        try {
          resolve(read(request.status, request.statusText, request.responseText) as Answer);
        } catch (error) {
          reject(error);
        }
      };
      request.onerror = () => reject(unreachable());
      request.onabort = () => reject(signal?.reason);
      signal?.addEventListener('abort', () => request.abort());
      request.send(form);
    });
  }

  return {
    get: <Answer>(path: string, params?: Params) => send<Answer>('GET', path, undefined, params),
    post: <Answer>(path: string, body?: unknown) => send<Answer>('POST', path, body),
    put: <Answer>(path: string, body?: unknown) => send<Answer>('PUT', path, body),
    delete: <Answer>(path: string, body?: unknown) => send<Answer>('DELETE', path, body),
    upload,
  };
}
