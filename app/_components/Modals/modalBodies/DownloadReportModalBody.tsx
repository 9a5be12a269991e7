/*
 * Shows a form with one email field, which starts with the member's own address, and passes its
 * text to `onClick` on submit. The text goes on as typed, and closing is left to the caller.
 */
import { Button, Input } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { type SubmitEvent, useState } from 'react';

interface DownloadReportProps {
  /** Called with the typed email address. The caller requests the report and closes the dialog. */
  onClick: (email: string) => unknown;
}

/** Asks for the email address that receives a report. */
export function DownloadReportModalBody({ onClick }: DownloadReportProps) {
  const { data: user } = useUser();
  // Only the first render uses the user's address, so later changes to their data don't overwrite
  // what was typed.
  const [email, setEmail] = useState(user?.email ?? '');
  const placeholder = useTranslate({ id: 'email_address' });
  const confirm = useTranslate({ id: 'confirm' });
  const submit = (event: SubmitEvent) => {
    // Without this, the browser would submit the form itself and load a new page.
    event.preventDefault();
    onClick(email);
  };
  return (
    <StyledForm onSubmit={submit}>
      <Input
        padded
        inputMode="email"
        placeholder={placeholder}
        aria-label={placeholder}
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <Button type="submit" center text={confirm} />
    </StyledForm>
  );
}

export default DownloadReportModalBody;

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  width: 25rem;
  max-width: 100%;
`;
