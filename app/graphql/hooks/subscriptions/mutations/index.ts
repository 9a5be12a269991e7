export { useAddSubscription } from './useAddSubscription';
export { useRemoveSubscription } from './useRemoveSubscription';
