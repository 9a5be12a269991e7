/*
 * Shows a form for an email address, passes the address to the caller's `onSubmit`, and closes the
 * dialog once that succeeds. The address starts as the signed-in user's own. `isSending` spans the
 * request: it blocks a second one and drives the button's loading state.
 */
import { Button, Input } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useState } from 'react';

interface SendReportProps {
  /** Requests the report. The dialog stays open until that has succeeded. */
  onSubmit: (report: { email: string }) => Promise<unknown>;
  closeModal: () => void;
}

/** Asks for the email address that receives a report. */
export function SendReportModalBody({ onSubmit, closeModal }: SendReportProps) {
  const { data: user } = useUser();
  // Only the first render uses this initial value. If the user isn't loaded by then, the field
  // starts empty and isn't filled in later.
  const [email, setEmail] = useState(user?.email ?? '');
  const [isSending, setSending] = useState(false);
  const toastFailure = useFailureToast();
  const send = () => {
    // A double click would send two emails.
    if (isSending) return;
    setSending(true);
    // After a failure the dialog stays open with the typed address, and resetting `isSending`
    // allows another attempt. After a success the flag stays set, so nothing can be sent while the
    // dialog closes.
    toastFailure(onSubmit({ email })).then(closeModal, () => setSending(false));
  };
  return (
    <StyledForm onSubmit={(event) => event.preventDefault()}>
      <StyledQuestion>Where would you like the CSV emailed?</StyledQuestion>
      <Input
        padded
        inputMode="email"
        placeholder="email"
        aria-label="email"
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <StyledButton width="auto" text="Submit" loading={isSending} onClick={send} />
    </StyledForm>
  );
}

export default SendReportModalBody;

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  width: 25rem;
  max-width: 100%;
`;

const StyledQuestion = styled(T4)`
  margin-bottom: 0.75rem;
`;

const StyledButton = styled(Button)`
  align-self: flex-end;
`;
