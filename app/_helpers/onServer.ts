import { getMainDomain } from 'app/_helpers/auth';
import { isNative } from 'app/native/isNative';
import { parseAddress } from './parseAddress';

/**
 * Resolves a URL that an administrator entered. The phone app's own page is a local file, so there a path has to be
 * resolved against the tenant's server.
 */
export const onServer = (address: string) =>
  (address && isNative() && parseAddress(address, getMainDomain())?.href) || address;
