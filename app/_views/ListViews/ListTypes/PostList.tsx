import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { LongList } from 'app/_components/LongList';
import { PostItem } from 'app/_views/ListViews/ListItems/Post';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { belongsTo } from 'app/graphql/hooks/posts/belongsTo';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { PostListType, usePostList } from 'app/graphql/hooks/posts/query/usePostList';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { resolveFirstList } from 'app/navigation/firstList';
import { useRouteParams } from 'app/navigation/routeParams';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useLeaveOnFailure } from 'app/navigation/useLeaveOnFailure';
import styled from 'app/theme/styled';
import { useEffect, useMemo, useState } from 'react';
import { EmptyPostList } from './EmptyPostList';
import { HomefeedHighlights } from './HomefeedHighlights';
import { ListEnd } from './ListEnd';
import { UpdatedListLabel } from './UpdatedListLabel';
import { useKeyPressNavigation } from './useKeyPressNavigation';
import { useListInPanel } from './useListInPanel';

/** No live event reports what the member changes in these lists on another device. */
const OWN_LISTS: readonly PostListType[] = [PostListType.bookmarks, PostListType.drafts];

interface PostListProps {
  type: PostListType;
  /** The id of what the list belongs to, such as the room. */
  id?: string | number;
  searchValue?: string;
  showUnread?: boolean;
  folderValue?: string | number;
  /** Further filters, as a query string. */
  extraParams?: string;
  /** Leaves free space below the last row. */
  padded?: boolean;
  /** Loads new posts whenever this value, or one of these values, becomes true. */
  shouldRefetch?: boolean | readonly boolean[];
}

/** A list of posts of any type. Needs a page shell around it, which scrolls it. */
export function PostList({
  type,
  id,
  searchValue,
  showUnread,
  folderValue,
  extraParams,
  padded = false,
  shouldRefetch = false,
}: PostListProps) {
  const filters = { searchValue, showUnread, folderValue: folderValue ? String(folderValue) : undefined };
  const list = usePostList({ type, id, ...filters, extraParams });
  const { loading, error, postList, homefeedHighlights, refetch } = list;
  const posts = useMemo(() => postList?.filter(belongsTo(type)) ?? [], [postList, type]);
  const key = getListKey(type, id);
  const name = JSON.stringify([key, filters, extraParams]);
  const { bringUpToDate, onView, end } = useListInPanel({ ...list, name, items: posts });
  useKeyPressNavigation({ postList: posts });

  const { shouldRefetchList, setShouldRefetchList } = useSplitPaneContext();
  const lists = usePostListRefetchContext();
  const hasChanged = lists?.getPostListRefetchStatus({ key })?.shouldRefetch;
  const isLoaded = postList !== undefined;
  const [mayBeStale] = useState(
    () => (isLoaded && OWN_LISTS.includes(type)) || lists?.hasMissedEvents({ key }),
  );
  useRefreshOn(bringUpToDate, [hasChanged, shouldRefetchList, mayBeStale].concat(shouldRefetch));
  useEffect(() => {
    if (shouldRefetchList) setShouldRefetchList(false);
  }, [shouldRefetchList, setShouldRefetchList]);

  useEffect(() => {
    if (isLoaded) resolveFirstList();
  }, [isLoaded]);

  const selectedId = Number(useRouteParams().postId);
  const label = useTranslate({ id: 'posts' });
  useLeaveOnFailure(!postList && type !== PostListType.home ? error : undefined);

  if (!postList) {
    return error ? (
      <FailedLoad error={error} onRetry={refetch} />
    ) : (
      <Loader isRelative size={40} text={<Translate id="loading_posts" />} />
    );
  }
  return (
    <StyledList padded={padded}>
      <HomefeedHighlights highlights={homefeedHighlights} />
      <UpdatedListLabel type={type} roomId={id} refetch={bringUpToDate} loading={loading} />
      {posts.length > 0 ? (
        <LongList key={name} name={name} label={label} items={posts} selectedId={selectedId} onView={onView}>
          {(post) => <PostItem {...post} />}
        </LongList>
      ) : (
        <EmptyPostList type={type} {...filters} />
      )}
      <ListEnd {...end} />
    </StyledList>
  );
}

const StyledList = styled('div', { shouldForwardProp: (name) => name !== 'padded' })<{ padded: boolean }>`
  padding-bottom: ${({ padded }) => (padded ? '3rem' : 0)};
`;
