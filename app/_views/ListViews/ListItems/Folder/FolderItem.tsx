/*
 * Renders one folder of a room as a row with its name and icon buttons. The email button appears
 * only if the folder has an address; it opens a modal and stores the address that the modal
 * confirms. The follow button picks one of two mutations by `subscribed` and reports the outcome.
 * Both buttons take the room's ID from the route and not from props, so they depend on a page
 * whose route has it.
 */
import { faEnvelope } from '@fortawesome/free-regular-svg-icons/faEnvelope';
import { faFolder } from '@fortawesome/free-regular-svg-icons/faFolder';
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSubscribeToFolder, useUnsubscribeFromFolder } from 'app/graphql/hooks/rooms/mutations';
import { useSetInboundHelpDeskEmail } from 'app/graphql/hooks/rooms/mutations/useSetInboundHelpDeskEmail';
import type { RoomFolder } from 'app/graphql/hooks/rooms/RoomDetails';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';

/** A folder of the current room, with buttons for its email address and for following it. */
export function FolderItem({ id, name, subscribed, form, typeSpecificProps }: RoomFolder) {
  // Without `typeSpecificProps`, `email` is undefined and the row has no email button. The default
  // of `inboundEmail` replaces undefined, but not null.
  const { email, inboundEmail = '' } = typeSpecificProps ?? {};
  return (
    <StyledRow>
      <Icon icon={faFolder} />
      <StyledName>{name}</StyledName>
      {email && <EmailButton folderId={id} type={form?.type} email={email} inboundEmail={inboundEmail} />}
      <FollowButton folderId={id} name={name} subscribed={subscribed} />
    </StyledRow>
  );
}

interface EmailButtonProps {
  folderId: number;
  /** The type of the folder's form. */
  type?: string;
  email: string;
  inboundEmail: string;
}

/**
 * Uses one title for both the button and the modal. A form of type `help_desk` gets the forwarding
 * text; any other type, or none, gets the general one.
 */
function EmailButton({ folderId, type, email, inboundEmail }: EmailButtonProps) {
  const { roomId = '' } = useRouteParams();
  const { setInboundEmail } = useSetInboundHelpDeskEmail({ roomId, folderId });
  const { openModal, closeModal } = useModal();
  const titleId = type === 'help_desk' ? 'help_desk_email_forwarding' : 'your_email_for_this_folder';
  const title = useTranslate({ id: titleId });
  const showAddress = () => {
    // The modal calls this with the address to store. It closes as soon as the change has been
    // started, without waiting for the result.
    const confirmAction = (address: string) => {
      setInboundEmail(address);
      closeModal();
    };
    openModal(
      ModalType.folderEmail,
      { title, width: '25rem' },
      { type, email, defaultInboundEmail: inboundEmail, confirmAction },
    );
  };
  return (
    <StyledButton tertiary center width="2.5rem" title={title} rightIcon={faEnvelope} onClick={showAddress} />
  );
}

interface FollowButtonProps {
  folderId: number;
  name: string;
  subscribed: boolean;
}

/** Changes optimistically. A toast confirms the change or shows the error. */
function FollowButton({ folderId, name, subscribed }: FollowButtonProps) {
  const { roomId = '' } = useRouteParams();
  const { subscribeToFolder } = useSubscribeToFolder({ folderId, roomId });
  const { unsubscribeFromFolder } = useUnsubscribeFromFolder({ folderId, roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const subscribe = useTranslate({ id: 'subscribe_to_folder' });
  const unsubscribe = useTranslate({ id: 'unsubscribe_from_folder' });
  const switchOver = () => {
    // `subscribed` is the state before the click, so a followed folder selects the unsubscribe
    // mutation. The message is picked along with it, so the two can't diverge. `as const` makes
    // each pair a tuple; otherwise `change` and `message` would both have the type "function or
    // string".
    const [change, message] = subscribed
      ? ([unsubscribeFromFolder, 'unsubscribe_success_name_message'] as const)
      : ([subscribeToFolder, 'subscribe_success_name_message'] as const);
    // The handlers belong to the render in which the click happened, so the optimistic change of
    // `subscribed` doesn't alter which message appears.
    change().then(
      () => enqueueSnackbar(<Translate id={message} extraProps={{ name }} />),
      (error: Error) => enqueueError(error.message),
    );
  };
  // The accessible name stays the same in both states because `aria-pressed` conveys the state. If
  // both changed, a screen reader would announce a pressed "unsubscribe". The title, in contrast,
  // names what the next click does.
  return (
    <StyledButton
      tertiary={!subscribed}
      center
      width="2.5rem"
      title={subscribed ? unsubscribe : subscribe}
      rightIcon={faRss}
      aria-label={subscribe}
      aria-pressed={subscribed}
      onClick={switchOver}
    />
  );
}

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  min-height: 2.5rem;
  margin-bottom: 0.25rem;
`;

const StyledName = styled(T6)`
  flex: 1;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/**
 * Keeps the buttons at their width, so that a long name is cut off instead.
 */
const StyledButton = styled(Button)`
  flex: none;
`;
