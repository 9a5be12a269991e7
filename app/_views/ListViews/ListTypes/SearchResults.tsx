import { useFragment } from '@apollo/client/react';
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { LongList } from 'app/_components/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useSearchContextState } from 'app/_components/Search/SearchContext';
import { PostItem, RoomItem, UserItem } from 'app/_views/ListViews/ListItems';
import type { ListedPost } from 'app/_views/ListViews/ListItems/Post/PostItem';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { POST_LIST_FIELDS } from 'app/graphql/hooks/posts/fragments/postListFields';
import type { SearchResult } from 'app/graphql/hooks/search/query/useSearchResults';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { type ComponentType, useEffect, useMemo } from 'react';
import { ListEnd } from './ListEnd';
import { useListInPanel } from './useListInPanel';

/** The row of each kind of result. Each takes what it knows from the whole record. */
const TypeMap = { user: UserItem, post: FoundPost, room: RoomItem } as Record<string, ComponentType<object>>;
const KINDS = Object.keys(TypeMap);

const kindOf = ({ typeSpecificProps }: SearchResult) => typeSpecificProps?.listItemType ?? 'post';

/** Posts, members and rooms in one list; kinds that nobody here knows are left out. */
export function SearchResults() {
  const search = useSearchContextState();
  const { results, isAnswered, error, refetch, refresh, searchValue } = search;
  const rows = useMemo(
    () =>
      results
        .filter((result) => KINDS.includes(kindOf(result)))
        // A post and a member may have the same number.
        .map((result) => ({ id: result.id * KINDS.length + KINDS.indexOf(kindOf(result)), result })),
    [results],
  );
  const { end } = useListInPanel({ ...search, refresh: undefined, items: rows });

  const { shouldRefetchList, setShouldRefetchList } = useSplitPaneContext();
  useRefreshOn(refresh, [shouldRefetchList]);
  useEffect(() => {
    if (shouldRefetchList) setShouldRefetchList(false);
  }, [shouldRefetchList, setShouldRefetchList]);
  const label = useTranslate({ id: 'results' });

  if (!isAnswered) {
    return error ? (
      <FailedLoad error={error} onRetry={refetch} />
    ) : (
      <Loader isRelative size={40} text="Loading search results" />
    );
  }
  if (rows.length === 0) return <NoItemsInList />;
  const name = `search-${searchValue}`;
  return (
    <>
      <LongList key={name} name={name} label={label} items={rows}>
        {({ result }) => <PostComponentType {...result} />}
      </LongList>
      <ListEnd {...end} />
    </>
  );
}

/** Follows the post, as its rows in other lists do. */
function FoundPost(result: ListedPost) {
  const { data } = useFragment<ListedPost>({
    fragment: POST_LIST_FIELDS,
    from: { __typename: 'Post', id: result.id },
  });
  const post = { ...result, ...data } as ListedPost;
  return post.deleted ? null : <PostItem {...post} />;
}

function PostComponentType(result: SearchResult) {
  const Row = TypeMap[kindOf(result)];
  return Row && <Row {...result} />;
}
