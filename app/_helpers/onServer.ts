import { getMainDomain } from 'app/_helpers/auth';
import { isNative } from 'app/native/isNative';
import { parseUrl } from './parseUrl';

/**
 * Resolves a URL that an administrator entered. The phone app's own page is a local file, so there a path has to be
 * resolved against the tenant's server.
 */
export const onServer = (url: string) => (url && isNative() && parseUrl(url, getMainDomain())?.href) || url;
