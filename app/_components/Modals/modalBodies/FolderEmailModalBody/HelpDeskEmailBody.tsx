/*
 * A form that takes a help desk's own email address and passes it to `onClick`, with the folder's
 * address shown between two explanations.
 */
import { Button, Input } from 'app/_components/FormElements';
import { AddressBox } from 'app/_components/Modals/modalBodies/AddressBox';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type SubmitEvent, useState } from 'react';

interface HelpDeskEmailProps {
  email: string;
  defaultInboundEmail: string;
  onClick: (address: string) => void;
}

export function HelpDeskEmail({ email, defaultInboundEmail, onClick }: HelpDeskEmailProps) {
  // Holds only what the member types. The field starts with `defaultInboundEmail`, which is not
  // copied here, so the submit button appears after the first change and disappears when the field
  // is cleared.
  const [newEmail, setNewEmail] = useState('');
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    // Enter can submit the form while the button is hidden, so an empty value is ignored.
    if (newEmail) onClick(newEmail);
  };
  return (
    <form onSubmit={submit}>
      <Input
        label={<Translate id="email_address" />}
        inputMode="email"
        defaultValue={defaultInboundEmail}
        onChange={({ target }) => setNewEmail(target.value)}
      />
      <StyledRule />
      <T6>
        <Translate id="forwarding_address_blurb_first" />
      </T6>
      <AddressBox address={email} />
      <T6>
        <Translate id="forwarding_address_blurb_second" />
      </T6>
      {newEmail && <StyledSubmit type="submit" center text={<Translate id="submit" />} />}
    </form>
  );
}

const StyledRule = styled.hr`
  margin: 1rem 0;
  border: none;
  border-top: 0.125rem solid ${({ theme }) => theme.color.neutral[200]};
`;

const StyledSubmit = styled(Button)`
  margin-top: 1rem;
`;
