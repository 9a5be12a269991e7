import { getMainDomain } from 'app/_helpers/auth';
import { isNative } from 'app/native/isNative';
import { parseAddress } from './parseAddress';

/** An administrator's address; as a path it would lead the phone app, whose own page stands on the device, to nothing. */
export const onServer = (address: string) =>
  (address && isNative() && parseAddress(address, getMainDomain())?.href) || address;
