export { useSubscribeToSearch } from './useSubscribeToSearch';
export { useUnsubscribeFromSearch } from './useUnsubscribeFromSearch';
