import { useAppSettings } from './SettingsContext';

/** Where other programs and pages find the tenant. A packaged app's own scheme would be of no use to them. */
export function useTenantAddress() {
  const { domain_name } = useAppSettings();
  const { protocol } = window.location;
  return `${/^https?:$/.test(protocol) ? protocol : 'https:'}//${domain_name}`;
}
