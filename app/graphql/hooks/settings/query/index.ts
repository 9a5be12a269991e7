export { useExternalSyncSettings } from './useExternalSyncSettings';
