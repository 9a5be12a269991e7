/*
 * Collects a name and hands it to `confirmAction`, which also has to close the dialog, since
 * nothing here does. The save button appears only once there is a name, and `isSaving` prevents a
 * second save while one is running.
 */
import { Button, Input } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type SubmitEvent, useState } from 'react';

interface SubscribeToSearchProps {
  /** Saves the search under the name and closes the dialog. */
  confirmAction: (name: string) => unknown;
}

/** Asks for the name under which the current search is saved. */
export default function SubscribeToSearchModalBody({ confirmAction }: SubscribeToSearchProps) {
  const [name, setName] = useState('');
  const toastFailure = useFailureToast();
  const [isSaving, setSaving] = useState(false);
  // As an async function it turns any result into a promise, and an exception thrown by
  // `confirmAction` into a rejection that `toastFailure` receives.
  const save = async () => confirmAction(name);
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    // Enter can submit a form with a single field even when no button is rendered, so an empty
    // name has to be stopped here too.
    if (!name || isSaving) return;
    setSaving(true);
    const stop = () => setSaving(false);
    // Resets the flag after a success as well, since the dialog may still be open then.
    toastFailure(save()).then(stop, stop);
  };
  return (
    <StyledForm onSubmit={submit}>
      <Input
        autoFocus
        placeholder="Enter name for saved search"
        aria-label="Enter name for saved search"
        value={name}
        onChange={({ target }) => setName(target.value)}
      />
      {name && <Button type="submit" text={<Translate id="save" />} loading={isSaving} />}
    </StyledForm>
  );
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding: 0.5rem 0;
`;
