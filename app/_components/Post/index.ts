export { PostContextActionType, PostContextMode, usePostContextState } from './PostContext';
export { PostFormFields } from './PostFormFields';
export { TitleInput } from './TitleInput';
