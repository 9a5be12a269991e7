/*
 * Previews the featured posts on the home page and keeps them up to date. Three signals cause a
 * refetch: a changed list, events missed before mounting and a newly published post. Each post has
 * its own silent error boundary, so one that fails to render doesn't take the others with it.
 */
import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { routes } from 'app/_helpers/router/routes';
import { PostItem } from 'app/_views/ListViews/ListItems/Post';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { belongsTo } from 'app/graphql/hooks/posts/belongsTo';
import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { PostListType, usePostList } from 'app/graphql/hooks/posts/query/usePostList';
import { usePostPublishedInHomefeedSubscription } from 'app/graphql/hooks/posts/subscriptions';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';
import { useState } from 'react';
import { Link } from 'react-router';

/**
 * With three posts or fewer all are shown without a link. With five, the first three appear,
 * followed by the link to the full list.
 */
const MAX_FEATURED_POSTS_COUNT = 3;

/** The latest posts that administrators have featured. Renders nothing if there are none. */
export function FeaturedPostListPreview() {
  const { loading, postList, refresh } = usePostList({ type: PostListType.featuredPosts });
  const lists = usePostListRefetchContext();
  const list = { key: PostListType.featuredPosts };
  const hasChanged = lists?.getPostListRefetchStatus(list)?.shouldRefetch;
  // Asked once, on mount: the state initialiser keeps the first answer, so later renders can't
  // change this signal.
  const [hasMissedEvents] = useState(() => lists?.hasMissedEvents(list));
  const { homefeedHasNewPost } = usePostPublishedInHomefeedSubscription();
  // Ignores errors: the current posts stay, and the next change refetches them.
  useRefreshOn(() => refresh().catch(() => undefined), [hasChanged, hasMissedEvents, homefeedHasNewPost]);

  // The loader is only for the first load. During a refetch the posts already there stay visible.
  if (loading && !postList) return <Loader isRelative size={32} text="Loading featured posts..." />;
  // Filters the loaded list again, so a post that no longer counts as featured disappears without
  // waiting for a refetch. The limit and the link both work on what is left.
  const posts = postList?.filter(belongsTo(PostListType.featuredPosts)) ?? [];
  if (posts.length === 0) return null;
  return (
    <StyledFeatured>
      <StyledHeading as="h3">
        <Translate id="featured" />
      </StyledHeading>
      {posts.slice(0, MAX_FEATURED_POSTS_COUNT).map((post) => (
        <ErrorBoundary key={post.id} isSilent>
          <PostItem {...post} />
        </ErrorBoundary>
      ))}
      {posts.length > MAX_FEATURED_POSTS_COUNT && (
        <StyledLink to={routes.featuredPosts}>
          <T6>
            <Translate id="view_all" />
          </T6>
        </StyledLink>
      )}
    </StyledFeatured>
  );
}

/**
 * Up to 25rem wide, but leaves 1rem free in a narrower column.
 */
const StyledFeatured = styled.section`
  width: 25rem;
  max-width: calc(100% - 1rem);
`;

const StyledHeading = styled(T4)`
  display: block;
  margin: 0 0 0.75rem;
  padding-bottom: 0.25rem;
  border-bottom: 2px solid ${({ theme }) => theme.color.accentText};
`;

const StyledLink = styled(Link)`
  color: ${({ theme }) => theme.color.accentText};
`;
