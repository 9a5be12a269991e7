export { AddPost } from './AddPost';
export { AddPostType } from './AddPostType';
export { DraftPost } from './DraftPost';
