export { ExternalSync } from './ExternalSync';
