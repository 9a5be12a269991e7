import { useAppSettings } from './SettingsContext';

/** The tenant's public URL, for other programs and pages. The phone app's own URL is of no use to them. */
export function useTenantUrl() {
  const { domain_name } = useAppSettings();
  const { protocol } = window.location;
  return `${/^https?:$/.test(protocol) ? protocol : 'https:'}//${domain_name}`;
}
