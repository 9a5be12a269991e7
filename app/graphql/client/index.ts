export { getClient } from './client';
