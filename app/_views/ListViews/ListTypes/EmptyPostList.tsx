/*
 * Shows the general message for an empty list and adds a translated hint if one applies. The hint
 * explains the emptiness by the active filter first, and only then by the kind of list.
 */
import type { PhraseId } from '__generated__/phrases';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

/**
 * List types without an entry get no hint of their own.
 */
const HINTS: Partial<Record<PostListType, PhraseId>> = {
  [PostListType.home]: 'empty_home_hint',
  [PostListType.bookmarks]: 'empty_bookmarks_hint',
  [PostListType.featuredPosts]: 'empty_featured_posts_hint',
  [PostListType.privatePosts]: 'empty_private_posts_hint',
  [PostListType.drafts]: 'empty_drafts_hint',
};

interface EmptyPostListProps {
  type: PostListType;
  searchValue?: string;
  showUnread?: boolean;
}

/** Shown instead of an empty list, with a hint that depends on its filters and type. */
export function EmptyPostList({ type, searchValue, showUnread }: EmptyPostListProps) {
  // A search outranks the unread filter: with both active on the home list the result is
  // no_match_hint. An empty search value counts as no search.
  const hint = searchValue ? 'no_match_hint' : showUnread ? 'all_read_hint' : HINTS[type];
  return (
    <>
      <NoItemsInList />
      {hint && (
        <StyledHint as="p">
          <Translate id={hint} />
        </StyledHint>
      )}
    </>
  );
}

const StyledHint = styled(T6)`
  max-width: 18rem;
  margin: 0 auto;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: center;
`;
