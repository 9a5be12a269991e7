/*
 * Stacks up to two buttons below the list of unread members. The caller decides whether the CSV
 * button appears, while the reminder depends on the signed-in user's admin level. Clicks bubble to
 * the footer of `MenuList`, which closes the menu, so the outcome of a reminder is reported in a
 * toast.
 */
import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { AdminLevel } from '__generated__/globalTypes';
import { Icon } from 'app/_components/Icon';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useRenotifyPostUsers } from 'app/graphql/hooks/notifications';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { memo } from 'react';
import { SendDownloadCSVButton } from './SendDownloadCSVButton';

interface UnreadFooterProps {
  postId: number;
  /** Null for the post itself. */
  commentId: number | null;
  /**
   * `ViewsMenu` sets this when there are more unread members than its threshold.
   */
  showCSVDownload: boolean;
}

/** Actions for members who haven't read the post: a report and, for administrators, a reminder. */
export const UnreadFooter = memo(function UnreadFooter({
  postId,
  commentId,
  showCSVDownload,
}: UnreadFooterProps) {
  const { data: user } = useUser();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { renotifyPostUsers } = useRenotifyPostUsers({ postId, commentId });
  // False until the user has loaded, so the reminder stays hidden until then.
  const isAppAdmin = user?.adminLevel === AdminLevel.super || user?.adminLevel === AdminLevel.app;
  // The menu closes at once, and a toast follows with the server's response.
  const remind = () => {
    // `enqueueError` is the second argument of `then`, so it handles a rejected request but not an
    // exception from the success callback. A response whose field is missing or false shows no
    // toast here.
    renotifyPostUsers().then(({ data }) => {
      if (data?.renotifyPostUsers) enqueueSnackbar('All unread members have been notified');
    }, enqueueError);
  };
  return (
    <StyledFooter>
      {showCSVDownload && <SendDownloadCSVButton postId={postId} />}
      {isAppAdmin && (
        <StyledReminder type="button" onClick={remind}>
          <T5>Notify all unread users</T5>
          <Icon icon={faBell} />
        </StyledReminder>
      )}
    </StyledFooter>
  );
});

const StyledFooter = styled.div`
  display: flex;
  flex-direction: column;
  width: 100%;
`;

const StyledReminder = styled.button`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  height: 2.5rem;
  border: none;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  cursor: pointer;
  ${innerFocusRing}
`;
