export { useAddToBlacklist } from './mutations/useAddToBlacklist';
export { useRemoveFromBlacklist } from './mutations/useRemoveFromBlacklist';
export { useBlacklist } from './query/useBlacklist';
