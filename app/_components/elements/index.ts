/** The kit in use; what is deprecated beside it belongs to the older administration screens. */
export { ContentLoader } from './contentLoaders/ContentLoader';
export { Error } from './Error';
export { Loader } from './NewLoader';
export { ProfileIcon } from './NewProfileIcon';
export { UserAvatar } from './UserAvatar';
