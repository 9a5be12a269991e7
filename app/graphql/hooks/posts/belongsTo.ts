import type { PostListFieldsFragment } from '__generated__/operations';
import { PostListType } from './query/usePostList';

type Post = PostListFieldsFragment;

const isActive = ({ archived }: Post) => !archived;

const RULES: Partial<Record<PostListType, (post: Post) => boolean>> = {
  [PostListType.home]: isActive,
  [PostListType.rooms]: isActive,
  [PostListType.typeOverride]: isActive,
  [PostListType.archived]: ({ archived }) => archived,
  [PostListType.bookmarks]: ({ bookmarked }) => bookmarked,
  [PostListType.featuredPosts]: ({ featured }) => featured,
};

/** Returns a filter for posts that still belong to a list. Their records may have changed since the list was loaded. */
export function belongsTo(type: PostListType) {
  return (post: Post) => !post.deleted && (RULES[type]?.(post) ?? true);
}
