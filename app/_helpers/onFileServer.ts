import { publishedAppSettings } from './zelto';

/** The whole address of a stored file; on the tenant's own server where there is none for files. */
export function onFileServer(address: string) {
  const { cdn_url = '' } = publishedAppSettings();
  const isWhole = address.includes('http') || (cdn_url !== '' && address.includes(cdn_url));
  return isWhole ? address : `${cdn_url}/${address.replace(/^\//, '')}`;
}
