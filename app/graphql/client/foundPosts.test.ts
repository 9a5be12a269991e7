/*
 * Writes a post, then a search response that contains it, and reads the post back. Nothing here
 * calls `updateFoundPosts`: writing the query has to be enough to bring the merge about.
 */
import { gql } from '@apollo/client';
import { GET_SEARCH_RESULTS } from 'app/graphql/hooks/search/query/useSearchResults';
import { expect, test } from 'vitest';
import { OrderedCache } from './orderedCache';
import { dataIdFromObject, typePolicies } from './typePolicies';

test('search results update the cached posts, and keep fields that they leave out', () => {
  const cache = new OrderedCache({ typePolicies, dataIdFromObject });
  const fragment = gql`
    fragment row on Post { totalComments typeSpecificProps content { id title coverUrl } folder { id name } }
  `;
  cache.writeFragment({
    id: 'Post:7',
    fragment,
    data: {
      __typename: 'Post',
      totalComments: 2,
      typeSpecificProps: { status: 'Open', followers: 3 },
      content: { __typename: 'PostContent', id: 70, title: 'Lift', coverUrl: '/lift.png' },
      folder: { __typename: 'Folder', id: 1, name: 'North' },
    },
  });
  // Like plain JSON, the nested records carry no `__typename`; the merge has to add it.
  const found = {
    id: 7,
    totalComments: 4,
    typeSpecificProps: { status: 'Closed' },
    content: { id: 70, title: 'The lift' },
    folder: { id: 2, name: 'South' },
  };
  // The second row has the same id but is a user. If it weren't filtered out, `totalComments`
  // would end at 0 instead of 4.
  cache.writeQuery({
    query: GET_SEARCH_RESULTS,
    variables: { input: { searchValue: 'q=lift&' } },
    data: {
      getSearchResults: {
        __typename: 'SearchResults',
        results: [found, { id: 7, typeSpecificProps: { listItemType: 'user' }, totalComments: 0 }],
        cursor: { __typename: 'Cursor', page: 1, lastId: 7, hasMore: false },
      },
    },
  });
  // `followers` outlives its absence from the response, whereas a missing `coverUrl` means that
  // the cover is gone.
  expect(cache.readFragment({ id: 'Post:7', fragment })).toMatchObject({
    totalComments: 4,
    typeSpecificProps: { status: 'Closed', followers: 3 },
    content: { title: 'The lift', coverUrl: null },
    folder: { name: 'South' },
  });
});
