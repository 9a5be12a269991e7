import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements';
import { showUnfinished } from 'app/_components/FormElements/useUnfinishedText';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSendUserInvites } from 'app/graphql/hooks/user/mutations/useSendUserInvites';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { useSnackbar } from 'notistack';
import type { RefObject } from 'react';
import { flushSync } from 'react-dom';
import { useInviteUsersContext } from './InviteUsersContext';

const idsOf = (entities: readonly SearchEntity[]) =>
  entities.map(({ typeSpecificProps }) => Number(typeSpecificProps.id));

/**
 * Invites all people with a valid email address. Disabled while an address is being checked, so that nobody is left
 * out unnoticed.
 */
export function SendInvitesButton({ fields }: { fields: RefObject<Element | null> }) {
  const { users, setUsers, rooms, groups, hasValidEmails } = useInviteUsersContext();
  const { sendUserInvites, loading } = useSendUserInvites();
  const { toggleRightDrawer } = useAppDrawers();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();

  const send = async () => {
    const inviteUsers = users
      .filter(({ isValidEmail }) => isValidEmail)
      .map(({ email, firstName, lastName, accountRole, isRoomOwner }) => ({
        email,
        firstName,
        lastName,
        accountRole,
        isRoomOwner,
      }));
    try {
      const { data } = await sendUserInvites({ inviteUsers, roomIds: idsOf(rooms), groupIds: idsOf(groups) });
      if (data?.sendUserInvites !== true) throw new Error(translate('member_action_failed'));
      // The closing drawer only asks about rows that were added or changed in the meantime.
      flushSync(() => setUsers((latest) => latest.filter((user) => !users.includes(user))));
      enqueueSnackbar(`${translate('invite_four')} ${translate('invite_cont_four')}`);
      // Names the invalid email addresses in a toast, since their rows disappear with the drawer.
      const leftOut = users.filter(({ email, isValidEmail }) => email && !isValidEmail);
      if (leftOut.length > 0) {
        const emails = leftOut.map(({ email }) => email).join(', ');
        enqueueSnackbar(translate('invite_left_out', { emails }), { persist: true });
      }
      // The drawer may show something else by now.
      if (fields.current) toggleRightDrawer({ open: false })();
    } catch (error) {
      enqueueError((error as Error).message);
      // Checks the email addresses again: the invitations may have been sent although the response was lost.
      setUsers((previous) =>
        previous.map((user) =>
          user.isValidEmail ? { ...user, isValidEmail: false, isLookingUp: true } : user,
        ),
      );
    }
  };
  return (
    <Button
      text="Send invites"
      rightIcon={faChevronRight}
      loading={loading}
      disabled={loading || !hasValidEmails || users.some(({ isLookingUp }) => isLookingUp)}
      onClick={() => {
        if (!showUnfinished(fields.current)) void send();
      }}
    />
  );
}
