import { ScrollAdjustableTabHeader, useScrollContext } from 'app/_components/ScrollAdjustableTabHeader';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import { ListPanel } from './ListPanel';
import { PostList } from './ListTypes/PostList';

const postListNameMap: Partial<Record<PostListType, string>> = {
  [PostListType.bookmarks]: 'Bookmarks',
  [PostListType.featuredPosts]: 'Featured posts',
  [PostListType.privatePosts]: 'Private posts',
  [PostListType.drafts]: 'Drafts',
};

/** A page with a title and one list of posts. */
export function GenericPostList({ type }: { type: PostListType }) {
  return (
    <ScrollAdjustableTabHeader
      headerComponent={<TitleComponent type={type} />}
      contentComponent={
        <ListPanel>
          <PostList type={type} padded />
        </ListPanel>
      }
    />
  );
}

function TitleComponent({ type }: { type: PostListType }) {
  const { isScrollAtTop } = useScrollContext();
  return (
    <StyledTitle as="h1" isLarge={isScrollAtTop}>
      {postListNameMap[type] ?? <Translate id="all_posts" />}
    </StyledTitle>
  );
}

const StyledTitle = styled(T3, { shouldForwardProp: (name) => name !== 'isLarge' })<{ isLarge: boolean }>`
  display: block;
  margin: 0;
  padding: 0.5rem 0.75rem;
  font-size: ${({ isLarge }) => (isLarge ? '1.5rem' : '1.25rem')};
  line-height: ${({ isLarge }) => (isLarge ? '2rem' : '1.5rem')};
  transition:
    font-size 0.2s,
    line-height 0.2s;
`;
