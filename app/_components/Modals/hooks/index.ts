export { useOpenUserProfileModal } from './useOpenUserProfileModal';
