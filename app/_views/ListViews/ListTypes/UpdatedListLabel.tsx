import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import type { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { useEffect, useMemo, useRef } from 'react';

const REFETCH_TIMEOUT = 600_000;

interface UpdatedListLabelProps {
  type: PostListType | 'notifications';
  roomId?: string | number;
  refetch: () => unknown;
  loading: boolean;
}

/** Shows when the list was last loaded, and refetches a cached list that is too old. */
export function UpdatedListLabel({ type, roomId, refetch, loading }: UpdatedListLabelProps) {
  const lists = usePostListRefetchContext();
  const timestamp = useMemo(
    () =>
      lists && type !== 'notifications'
        ? lists.getPostListRefetchStatus({ key: getListKey(type, roomId) })?.timestamp
        : Math.floor(Date.now() / 1000),
    [lists, type, roomId],
  );
  const time = useFormatTimestamp(timestamp, 'h:mm A');

  // Refetches once per timestamp, or a failing server would get endless requests.
  const requestedTimestamp = useRef(0);
  useEffect(() => {
    if (loading || !timestamp || requestedTimestamp.current === timestamp) return;
    if (Date.now() - timestamp * 1000 <= REFETCH_TIMEOUT) return;
    requestedTimestamp.current = timestamp;
    refetch();
  }, [timestamp, loading, refetch]);

  return (
    <StyledLabel as="div">
      {time && (
        <>
          <Translate id="updated" /> {time}
        </>
      )}
    </StyledLabel>
  );
}

// Keeps its height while it is empty, so that the rows don't jump.
const StyledLabel = styled(T7)`
  min-height: 1rem;
  margin-bottom: 0.5rem;
  color: ${({ theme }) => theme.color.fadedText};
  text-align: end;
`;
