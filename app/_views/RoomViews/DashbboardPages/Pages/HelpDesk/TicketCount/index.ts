export { TicketCount } from './TicketCount';
