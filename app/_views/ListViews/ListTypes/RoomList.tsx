/*
 * Puts the search, folder and unread filters above a room's posts. The filters live in the room's
 * post list context; this component reads them, decides which controls to show and passes the
 * values on to PostList. The URL decides between the archive and the other posts. Two
 * subscriptions for the room raise flags that make the list refresh itself.
 */
import { faAngleLeft } from '@fortawesome/free-solid-svg-icons/faAngleLeft';
import { faCircleXmark } from '@fortawesome/free-solid-svg-icons/faCircleXmark';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Button, Select } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { FilterInput, MarkAllReadType, UnreadControls } from 'app/_views/ListViews/ListFilterComponents';
import { ListPanel } from 'app/_views/ListViews/ListPanel';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import {
  useAllPostsReadRoomSubscriptions,
  usePostPublishedInRoomSubscription,
} from 'app/graphql/hooks/posts/subscriptions';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useLocation, useNavigate } from 'react-router';
import { PostList } from './PostList';

/** A room's posts with their filters, or its archived posts. */
export function RoomList({ roomId }: { roomId: string }) {
  // The unread filter is renamed because the value in use also depends on the archive, as computed
  // below.
  const {
    searchValue,
    searchValueRef,
    onSearchValueChange,
    onRemoveSearchValue,
    showUnread: isUnreadFilterOn,
    showUnreadToggle,
    onShowUnreadChange,
    folderValue,
    folderOptions,
    onFolderValueChange,
    typeOverride,
    extraParams,
  } = useRoomPostListContext();
  // These flags report a new post in the room and that all its posts were read. PostList refreshes
  // when either becomes true.
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId });
  const { allPostsReadRoomRefetch } = useAllPostsReadRoomSubscriptions({ roomId });
  const isArchive = useLocation().pathname.includes('/archived');
  // The archive ignores the unread filter without resetting it in the context, so it applies again
  // when the member returns to the other posts.
  const showUnread = isUnreadFilterOn && !isArchive;
  // Only a default: a typeOverride from the context takes precedence over both types when the list
  // is rendered.
  const type = isArchive ? PostListType.archived : PostListType.rooms;
  const searchLabel = useTranslate({ id: 'search' });
  const clearLabel = useTranslate({ id: 'clear' });
  const folderLabel = useTranslate({ id: 'folder' });

  // A control may be hidden only while it has no effect, or the member couldn't undo it. Search
  // disappears under the unread filter unless it has a value, and the folder choice disappears in
  // the archive unless a folder other than "all" is set. For example, a folder chosen before
  // opening the archive still filters it, so its select stays. The unread controls need
  // showUnreadToggle and never appear in the archive, where that filter is off.
  return (
    <ErrorBoundary>
      <ListPanel>
        {(!showUnread || searchValue) && (
          <StyledSearch>
            <FilterInput
              ref={searchValueRef}
              aria-label={searchLabel}
              defaultValue={searchValue}
              onChange={onSearchValueChange}
            />
            {searchValue && (
              <StyledClear icon={faCircleXmark} label={clearLabel} onClick={onRemoveSearchValue} />
            )}
          </StyledSearch>
        )}
        {isArchive && <ArchiveHeading roomId={roomId} />}
        {(!isArchive || folderValue !== 'all') && (
          <Select
            padded
            options={folderOptions}
            value={folderValue}
            onChange={({ target }) => onFolderValueChange(String(target.value))}
            aria-label={folderLabel}
          />
        )}
        {showUnreadToggle && !isArchive && (
          <UnreadControls
            postListType={PostListType.rooms}
            markAllReadType={MarkAllReadType.room}
            roomId={roomId}
            showUnread={showUnread}
            onUnreadChange={onShowUnreadChange}
          />
        )}
        <PostList
          type={typeOverride ? PostListType.typeOverride : type}
          id={roomId}
          searchValue={searchValue}
          showUnread={showUnread}
          folderValue={folderValue}
          extraParams={extraParams}
          shouldRefetch={[roomHasNewPost, allPostsReadRoomRefetch]}
        />
      </ListPanel>
    </ErrorBoundary>
  );
}

/** The heading of the archived posts, with a button back to the other posts. */
function ArchiveHeading({ roomId }: { roomId: string }) {
  // Going to the room's route is enough to leave the archive, because the parent derives the
  // archive state from the path.
  const navigate = useNavigate();
  return (
    <>
      <Button
        tertiary
        withBorder
        padded
        leftIcon={faAngleLeft}
        text={<Translate id="show_all_posts" />}
        onClick={() => void navigate(pathTo(routes.room, { roomId }))}
      />
      <StyledLabel>
        <Translate id="archived_posts" />
      </StyledLabel>
    </>
  );
}

/**
 * The reference point for the clear button, which is positioned absolutely.
 */
const StyledSearch = styled.div`
  position: relative;
`;

/**
 * Lies over the right end of the input, outside the normal flow, so the input keeps its size when
 * the button appears with the first search value.
 */
const StyledClear = styled(Icon)`
  position: absolute;
  top: 0;
  right: 0;
`;

const StyledLabel = styled(T6)`
  color: ${({ theme }) => theme.color.fadedText};
`;
