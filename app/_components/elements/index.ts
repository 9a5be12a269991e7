/** The app's own controls. Modules marked as deprecated belong to the legacy administration screens. */
export { ContentLoader } from './contentLoaders/ContentLoader';
export { Error } from './Error';
export { Loader } from './NewLoader';
export { ProfileIcon } from './NewProfileIcon';
export { UserAvatar } from './UserAvatar';
