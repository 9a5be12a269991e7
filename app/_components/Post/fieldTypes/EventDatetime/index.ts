export { EventDatetime } from './EventDatetime';
