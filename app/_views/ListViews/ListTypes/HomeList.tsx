/*
 * Combines the home feed's keyword search, its unread filter and the list of posts. Both filters
 * live in local state, which feeds the list, and each change is also written to the URL. Typing
 * reaches them through a debounced search, so every other action has to cancel or flush a pending
 * one first. Two subscriptions supply the values that tell the list to load again.
 */
import { faCircleXmark } from '@fortawesome/free-solid-svg-icons/faCircleXmark';
import { Icon } from 'app/_components/Icon';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { FilterInput, MarkAllReadType, UnreadControls } from 'app/_views/ListViews/ListFilterComponents';
import { ListPanel } from 'app/_views/ListViews/ListPanel';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import {
  useAllPostsReadHomefeedSubscriptions,
  usePostPublishedInHomefeedSubscription,
} from 'app/graphql/hooks/posts/subscriptions';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { HomeFeedApps } from 'app/plugins/HomeFeedApps';
import styled from 'app/theme/styled';
import { useEffect, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { PostList } from './PostList';

/**
 * The pause in typing before a search runs. Typing "a" and then "ab" within it searches once, for
 * "ab".
 */
const KEYWORD_PAUSE = 800;

/** The home feed with its filters. */
export function HomeList() {
  const [searchParams] = useSearchParams();
  const { update } = useUpdateSearchParams();
  const [searchValue, setSearchValue] = useState('');
  // The URL is read only for the first render. Later changes go through onUnreadChange, which
  // updates both.
  const [showUnread, setShowUnread] = useState(searchParams.get('unread') === '1');
  const { homefeedHasNewPost } = usePostPublishedInHomefeedSubscription();
  const { allPostsReadHomefeedRefetch } = useAllPostsReadHomefeedSubscriptions();

  const input = useRef<HTMLInputElement>(null);
  // Writes the URL and the state together, so the two don't drift apart.
  const search = (keyword: string) => {
    update({ key: 'q', value: keyword });
    setSearchValue(keyword);
  };
  const searchAfterPause = useDebounce(search, KEYWORD_PAUSE);
  // Cancels a pending search, which would otherwise change the URL of the next page.
  useEffect(() => () => searchAfterPause.cancel(), [searchAfterPause]);
  // The input is uncontrolled, so resetting the state wouldn't empty it and its value is cleared
  // through the ref. Without the cancel, a keyword still waiting would come back after the reset.
  const clear = () => {
    searchAfterPause.cancel();
    if (input.current) input.current.value = '';
    search('');
  };
  const clearLabel = useTranslate({ id: 'clear' });

  const onUnreadChange = (isOn: boolean) => {
    // Applies a keyword that is still waiting instead of losing it when the search field
    // disappears. Both filters can become active this way, and then both controls stay visible.
    searchAfterPause.flush();
    update({ key: 'unread', value: isOn ? '1' : '' });
    setShowUnread(isOn);
  };

  // Only one filter is offered at a time, but an active one can always be removed.
  return (
    <ListPanel>
      <HomeFeedApps />
      {(!showUnread || searchValue) && (
        <StyledSearch>
          <FilterInput ref={input} defaultValue={searchValue} onChange={searchAfterPause} />
          {searchValue && <StyledClear icon={faCircleXmark} label={clearLabel} onClick={clear} />}
        </StyledSearch>
      )}
      {(!searchValue || showUnread) && (
        <UnreadControls
          postListType={PostListType.home}
          markAllReadType={MarkAllReadType.home}
          showUnread={showUnread}
          onUnreadChange={onUnreadChange}
        />
      )}
      <PostList
        type={PostListType.home}
        searchValue={searchValue}
        showUnread={showUnread}
        shouldRefetch={[homefeedHasNewPost, allPostsReadHomefeedRefetch]}
      />
    </ListPanel>
  );
}

/**
 * The reference for the absolute position of the clear button.
 */
const StyledSearch = styled.div`
  position: relative;
`;

const StyledClear = styled(Icon)`
  position: absolute;
  top: 0;
  right: 0;
`;
