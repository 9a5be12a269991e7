/*
 * Offers a button that asks for confirmation and then notifies a group of members again. The
 * response decides which of two mutations runs: one for members who haven't responded, one for
 * members with a given response. `notify` turns each outcome into either a snackbar or a thrown
 * error for the confirmation dialog.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import type { Answer } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import {
  useRenotifyPostUsersWhoHaventResponded,
  useRenotifyViewerInputUsers,
} from 'app/graphql/hooks/notifications';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { NO_RESPONSE_OPTION } from './panelSettings';

interface FooterProps {
  postId: number;
  renotifyOption: Answer;
  /** How many members will be notified. */
  count: number;
}

/** Notifies members with a certain response, or none, again after a confirmation. */
export function NoResponseStatusWidgetFooter({ postId, renotifyOption, count }: FooterProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  // Converted to text once, for both the mutation's variable and the comparison below, so the
  // number 0 is sent as "0".
  const viewerInputValue = String(renotifyOption);
  // Both hooks run on each render because hooks can't be conditional. Only `notify` chooses which
  // mutation is sent.
  const { renotifyPostUsersWhoHaventResponded } = useRenotifyPostUsersWhoHaventResponded({ postId });
  const { renotifyViewerInputUsers } = useRenotifyViewerInputUsers({ postId, viewerInputValue });
  const isForUnanswered = viewerInputValue === NO_RESPONSE_OPTION.value;

  const notify = async () => {
    // Both branches resolve to the mutation's own result, so the check below works for either.
    // GraphQL errors pass through unchanged, while other failures get a message that leaves open
    // whether the members were reached.
    const isDone = await (isForUnanswered
      ? renotifyPostUsersWhoHaventResponded().then(({ data }) => data?.renotifyPostUsersWhoHaventResponded)
      : renotifyViewerInputUsers().then(({ data }) => data?.renotifyViewerInputUsers)
    ).catch((error) => {
      // After a network error, a retry might notify everybody twice.
      throw CombinedGraphQLErrors.is(error) ? error : new Error(translate('may_have_been_notified'));
    });
    // A missing or false result counts as a failure. The check stands after the `catch`, so this
    // message isn't replaced by the one for network errors.
    if (!isDone) throw new Error(translate('members_not_notified'));
    enqueueSnackbar(translate(isForUnanswered ? 'all_members_notified' : 'assigned_members_notified'));
  };
  // Nothing is sent by the click itself, as `notify` is only handed to the dialog. The count is
  // just for the message and doesn't limit who is notified.
  const ask = () =>
    openModal(
      ModalType.confirmAction,
      { title: 'Notify all' },
      {
        message: translate('smart_notify_members_again', { smart_count: count }),
        confirmAction: notify,
        confirmButtonText: 'Notify all',
      },
    );
  return (
    <StyledFooter type="button" onClick={ask}>
      <T5>Notify all</T5>
      <Icon icon={faBell} />
    </StyledFooter>
  );
}

const StyledFooter = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  ${innerFocusRing}
`;
