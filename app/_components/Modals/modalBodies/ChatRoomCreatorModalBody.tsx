/*
 * Collects a name and members, creates the chat on the server and goes to it. A submit turns the
 * chosen search entities into member ids, waits for the mutation, then closes the dialog and
 * navigates. After a failure or a response without an id, the dialog stays open with its input, so
 * the member can submit again.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Button, Input } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { goToNotice } from 'app/_helpers/router/goTo';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useCreateChatRoom } from 'app/graphql/hooks/rooms';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type SubmitEvent, useRef, useState } from 'react';

interface ChatRoomCreatorProps {
  /** A direct message with one other member, which needs no name. */
  isDM?: boolean;
  closeModal: () => void;
}

/** Creates a chat and opens it. */
export default function ChatRoomCreatorModalBody({ isDM = false, closeModal }: ChatRoomCreatorProps) {
  const [name, setName] = useState('');
  // The list is replaced as a whole on each change, and stored as empty if its first entry is
  // missing.
  const [users, setUsers] = useState<readonly SearchEntity[]>([]);
  const { createChatRoom } = useCreateChatRoom();
  const toastFailure = useFailureToast();
  const [isCreating, setCreating] = useState(false);
  // A ref changes at once, whereas `isCreating` changes only with the next render. Two submits
  // before that render would both read false from the state and create two chats.
  const isUnderway = useRef(false);

  const submit = async (event: SubmitEvent) => {
    event.preventDefault();
    if (isUnderway.current) return;
    isUnderway.current = true;
    setCreating(true);
    // "user-42" is the member 42.
    const userIds = users.map(({ id }) => id.slice(id.indexOf('-') + 1));
    const response = await toastFailure(createChatRoom(isDM, name, userIds)).catch(() => undefined);
    // Reached after a failure too, because the `catch` above turns a rejection into undefined.
    // Otherwise the form would stay locked.
    isUnderway.current = false;
    setCreating(false);
    const roomId = response?.data?.createChatRoom.id;
    if (roomId === undefined) return;
    closeModal();
    // Also closes the menu, which covers the page on a phone.
    goToNotice(pathTo(routes.chatRoom, { roomId }));
  };

  return (
    <StyledForm onSubmit={(event) => void submit(event)}>
      {!isDM && (
        <Input
          autoFocus
          label={<Translate id="chat_name" />}
          value={name}
          onChange={(event) => setName(event.target.value)}
        />
      )}
      <AsyncSearchAutoComplete
        type={SearchType.user}
        autoFocus={isDM}
        multiple={!isDM}
        label={<Translate id="members" />}
        onStateChange={(chosen) => setUsers(chosen[0] ? chosen : [])}
      />
      <Button type="submit" center text={<Translate id="confirm" />} loading={isCreating} />
    </StyledForm>
  );
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  width: 25rem;
  max-width: 100%;
`;
