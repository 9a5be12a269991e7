import { publishedAppSettings } from './zelto';

/** The absolute URL of a stored file, on the file server if the tenant has one. */
export function onFileServer(url: string) {
  const { cdn_url = '' } = publishedAppSettings();
  const isWhole = url.includes('http') || (cdn_url !== '' && url.includes(cdn_url));
  return isWhole ? url : `${cdn_url}/${url.replace(/^\//, '')}`;
}
