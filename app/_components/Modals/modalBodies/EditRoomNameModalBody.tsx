/*
 * Puts the room's current name into an uncontrolled field and sends the field's value to the
 * server on submit. A failure goes through the toast and frees the form for another attempt.
 */
import { Button, Input } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useEditRoomName, useRoom } from 'app/graphql/hooks/rooms';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type SubmitEvent, useState } from 'react';

interface EditRoomNameProps {
  roomId: number;
  closeModal: () => void;
}

/** Renames a chat. The dialog stays open until the server has confirmed the name. */
export default function EditRoomNameModalBody({ roomId, closeModal }: EditRoomNameProps) {
  const { data: room } = useRoom({ roomId });
  const { editRoomName } = useEditRoomName({ roomId });
  const toastFailure = useFailureToast();
  const [isSaving, setSaving] = useState(false);
  const label = useTranslate({ id: 'chat_name' });
  // The field takes its default only when it mounts, so nothing is drawn until the name is known.
  // This return must stay below the hooks, which React needs in the same order on each render.
  if (room.name === undefined) return null;

  const submit = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (isSaving) return;
    setSaving(true);
    // `currentTarget` is set only while the event is being handled, so the form is read before any
    // waiting.
    const name = String(new FormData(event.currentTarget).get('roomName'));
    toastFailure(editRoomName(name)).then(closeModal, () => setSaving(false));
  };

  return (
    <StyledForm onSubmit={submit}>
      <Input
        autoFocus
        name="roomName"
        aria-label={label}
        defaultValue={room.name}
        onFocus={({ target }) => target.select()}
      />
      <Button type="submit" center text="Submit" loading={isSaving} />
    </StyledForm>
  );
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  margin-top: 1rem;
`;
