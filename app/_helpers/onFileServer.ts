import { publishedAppSettings } from './zelto';

/** The absolute URL of a stored file, on the file server if the tenant has one. */
export function onFileServer(address: string) {
  const { cdn_url = '' } = publishedAppSettings();
  const isWhole = address.includes('http') || (cdn_url !== '' && address.includes(cdn_url));
  return isWhole ? address : `${cdn_url}/${address.replace(/^\//, '')}`;
}
