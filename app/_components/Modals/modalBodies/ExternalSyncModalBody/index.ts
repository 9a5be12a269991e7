export { ExternalSyncModalBody, ExternalSyncModalBody as default } from './ExternalSyncModalBody';
