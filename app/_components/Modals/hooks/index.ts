export { useOpenPostModal } from './useOpenPostModal';
export { useOpenUserProfileModal } from './useOpenUserProfileModal';
