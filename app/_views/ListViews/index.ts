export { HomePostList } from './HomePostList';
