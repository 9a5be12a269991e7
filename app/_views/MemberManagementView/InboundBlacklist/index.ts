export { InboundBlacklist } from './InboundBlacklist';
