export { PostContextProvider } from './PostContextProvider';
export { PostContextActionType, PostContextMode } from './types';
export { usePostContextState } from './usePostContextState';
