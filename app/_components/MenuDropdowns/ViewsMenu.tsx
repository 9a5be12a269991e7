/*
 * Shows two tabs in one popup, one with the members who have read the item and one with those who
 * haven't. The caller's hook supplies both lists and their totals, and `listOf` gives each
 * `MenuList` the same loading, error and close handling. Ids for the footers come from the
 * surrounding post and comment contexts instead of the `id` prop. The totals feed the badges and
 * decide when a CSV report is offered.
 */
import { faEye } from '@fortawesome/free-solid-svg-icons/faEye';
import { useCommentContext } from 'app/_components/Post/CommentContext';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import styled from 'app/theme/styled';
import { useId } from 'react';
import { CloseButton } from './CloseButton';
import { Menu, type MenuProps } from './Menu';
import { MenuHeader } from './MenuHeader';
import { MenuList, type MenuListItem } from './MenuList';
import { SendDownloadCSVButton } from './SendDownloadCSVButton';
import { UnreadFooter } from './UnreadFooter';

/** Longer lists can only be requested by email. */
const SHOW_COUNT_THRESHOLD = 100;

interface Member {
  id: number;
  displayName: string;
}

interface ViewsAndUnreads {
  /**
   * Separate from the length of `views`, and counted as 0 in the badge until it is known.
   */
  totalViews?: number;
  /** The latest first. */
  views: readonly { user: Member; sinceEdit?: boolean | null }[];
  totalUnreads?: number;
  unreads: readonly Member[];
}

interface ViewsMenuProps extends Omit<MenuProps, 'children' | 'id'> {
  /** The id of the post or comment. */
  id: number;
  /**
   * Called on every render. `views` and `unreads` have no defaults, so `data` must contain both
   * arrays even while loading.
   */
  useViewsUnreadsHook: (options: { id: number }) => {
    loading: boolean;
    readError?: unknown;
    data: ViewsAndUnreads;
  };
}

/** The members who have read a post or comment, and those who haven't. */
export function ViewsMenu({ id, useViewsUnreadsHook, onClose, ...menu }: ViewsMenuProps) {
  const { loading, readError, data } = useViewsUnreadsHook({ id });
  const { totalViews = 0, totalUnreads = 0, views, unreads } = data;
  // Undefined outside a saved post, which leaves both tabs without a footer.
  const postId = usePostContextState().saved?.id;
  // Null tells `UnreadFooter` that the reminder concerns the post and not a comment.
  const commentId = useCommentContext()?.saved.id ?? null;
  const nameId = useId();
  // An error is passed on only if there are no rows, because `MenuList` replaces its whole
  // content, footer included, with the error message. Rows that are already there stay visible
  // when a later request fails.
  const listOf = (items: readonly MenuListItem[]) => ({
    items,
    loading,
    error: items.length === 0 && readError,
    onClose,
  });
  return (
    <Menu onClose={onClose} nameId={nameId} {...menu}>
      <StyledBox>
        <CloseButton onClose={onClose} />
        <ScrollAdjustableTabHeader
          secondary
          headerComponent={
            <MenuHeader id={nameId} icon={faEye}>
              Views
            </MenuHeader>
          }
          tabs={[
            {
              id: 'read',
              label: 'Read',
              badgeText: totalViews,
              component: (
                <MenuList
                  {...listOf(readItems(views))}
                  footerComponent={
                    postId && totalViews > SHOW_COUNT_THRESHOLD && <SendDownloadCSVButton postId={postId} />
                  }
                />
              ),
            },
            {
              id: 'unread',
              label: 'Unread',
              badgeText: totalUnreads,
              component: (
                <MenuList
                  {...listOf(unreads.map(toItem))}
                  footerComponent={
                    postId && (
                      <UnreadFooter
                        postId={postId}
                        commentId={commentId}
                        showCSVDownload={totalUnreads > SHOW_COUNT_THRESHOLD}
                      />
                    )
                  }
                />
              ),
            },
          ]}
        />
      </StyledBox>
    </Menu>
  );
}

const toItem = ({ id, displayName }: Member): MenuListItem => ({ id, value: displayName });

/** Separates readers since the last edit from earlier ones. */
function readItems(views: ViewsAndUnreads['views']) {
  // Relies on the order of `views`: everything from the first `false` onwards falls below the
  // heading. With `sinceEdit` values of true, false, false, `firstEarlier` is 1 and the heading
  // becomes the second of four rows. If the first value is false, the heading comes first.
  const items = views.map(({ user }) => toItem(user));
  // Compares with `false` strictly, so a null or missing value doesn't start the earlier group.
  // Without a match the index is -1 and no heading is added.
  const firstEarlier = views.findIndex(({ sinceEdit }) => sinceEdit === false);
  if (firstEarlier < 0) return items;
  return items.toSpliced(firstEarlier, 0, { value: 'Views before last edit', disabled: true });
}

const StyledBox = styled.div`
  position: relative;
  min-width: 15rem;
  max-width: 20rem;
`;
