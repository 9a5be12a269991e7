/*
 * Shows an email address with a button that starts a message to it. Encoding keeps characters such
 * as `?` and `&` part of the address.
 */
import { Button } from 'app/_components/FormElements';
import { AddressBox } from 'app/_components/Modals/modalBodies/AddressBox';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

export function EmailInBody({ email }: { email: string }) {
  // The phone's shell opens the mail app.
  const write = () => window.open(`mailto:${encodeURIComponent(email)}`, '_system');
  return (
    <>
      <AddressBox address={email} />
      <Button center text={<Translate id="email" />} onClick={write} />
    </>
  );
}
