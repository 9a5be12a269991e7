import { authHandler, getAuthHeaders, getMainDomain } from './auth';

const isAbsolute = (url: string) => /^https?:\/\//i.test(url);

/**
 * The older screens' way to the server. It resolves with the body also when the server has refused, so callers look
 * for an error in it. The session's keys go to the organisation's own server alone.
 */
export async function request<Body>(url: string, init: RequestInit = {}): Promise<Body> {
  const domain = getMainDomain();
  const address = isAbsolute(url) ? url : `${domain}${url}`;
  const isOwnServer = !isAbsolute(url) || (domain && new URL(url).origin === new URL(domain).origin);
  const headers = {
    ...(isOwnServer && getAuthHeaders()),
    'X-Taluvren-Native': 'yes',
    'X-Requested-With': 'XMLHttpRequest',
  };
  const response = await fetch(address, { headers, ...init });
  if (isOwnServer) authHandler(response);
  return response.json();
}

export default request;
