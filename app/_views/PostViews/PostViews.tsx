import { GenericPostList } from 'app/_views/ListViews/GenericPostList';
import type { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { SplitPane } from 'app/navigation/SplitPane';
import { PostDetailsComponent } from './PostDetailsComponent';
import { SelectItemToRead } from './SelectItemToRead';
import { usePostRouting } from './usePostRouting';

/** A list of posts on a page of its own, and the open post beside it. */
export function PostViews({ type }: { type: PostListType }) {
  const { isValidPostId, isDraftList } = usePostRouting();
  return (
    <SplitPane
      listComponent={<GenericPostList type={type} />}
      detailsComponent={isValidPostId && !isDraftList ? <PostDetailsComponent /> : <SelectItemToRead />}
    />
  );
}
