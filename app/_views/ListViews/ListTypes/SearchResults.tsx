/*
 * Shows the results of a search, which can be of several types, as one long list. The rows come
 * from the search context; each is matched to a type, given an id that is unique across types, and
 * rendered by the component that TypeMap holds for its type. Paging goes through useListInPanel,
 * while refreshing is triggered by a flag in the split pane context.
 */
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

/** The row component for each type of result. It gets the whole result as its props. */
const TypeMap = { user: UserItem, post: FoundPost, room: RoomItem } as Record<string, ComponentType<object>>;
/**
 * The position of a type in this array becomes part of its row ids, and its length is their
 * multiplier.
 */
const KINDS = Object.keys(TypeMap);

/**
 * A result without type-specific props counts as a post.
 */
const kindOf = ({ typeSpecificProps }: SearchResult) => typeSpecificProps?.listItemType ?? 'post';

/** Posts, members and rooms in one list. Leaves out results of unknown types. */
export function SearchResults() {
  const search = useSearchContextState();
  const { results, isAnswered, error, refetch, refresh, searchValue } = search;
  // With three types, id 5 becomes 15 for a user, 16 for a post and 17 for a room. The original
  // result stays beside the new id, since the row components need the real one.
  const rows = useMemo(
    () =>
      results
        .filter((result) => KINDS.includes(kindOf(result)))
        // Makes the ids unique, since a post and a member may have the same one.
        .map((result) => ({ id: result.id * KINDS.length + KINDS.indexOf(kindOf(result)), result })),
    [results],
  );
  // The override keeps the refresh function of the search out of the hook, so here only
  // useRefreshOn below triggers it.
  const { end } = useListInPanel({ ...search, refresh: undefined, items: rows });

  const { shouldRefetchList, setShouldRefetchList } = useSplitPaneContext();
  useRefreshOn(refresh, [shouldRefetchList]);
  // Lowers the flag once it has been seen, so that the next request to refetch is a change again.
  useEffect(() => {
    if (shouldRefetchList) setShouldRefetchList(false);
  }, [shouldRefetchList, setShouldRefetchList]);
  const label = useTranslate({ id: 'results' });

  // An error replaces the list only before the first answer. Later errors leave the loaded rows in
  // place.
  if (!isAnswered) {
    return error ? (
      <FailedLoad error={error} onRetry={refetch} />
    ) : (
      <Loader isRelative size={40} text="Loading search results" />
    );
  }
  if (rows.length === 0) return <NoItemsInList />;
  // As the key, the name remounts the list for each new search value.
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

/** Reads the post from the cache, so that the row updates as in other lists. */
function FoundPost(result: ListedPost) {
  const { data } = useFragment<ListedPost>({
    fragment: POST_LIST_FIELDS,
    from: { __typename: 'Post', id: result.id },
  });
  // Cached fields win over those of the search result, which fill in whatever the cache lacks.
  const post = { ...result, ...data } as ListedPost;
  return post.deleted ? null : <PostItem {...post} />;
}

function PostComponentType(result: SearchResult) {
  const Row = TypeMap[kindOf(result)];
  return Row && <Row {...result} />;
}
