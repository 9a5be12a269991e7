export { AddPostType } from 'app/_components/Post/AddPostType';
export { AddPost } from './AddPost';
export { DraftPost } from './DraftPost';
