/*
 * Supplies the inputs and the submit button that login forms are built from. Field turns a phrase
 * into a translated placeholder, and UsernameField ties a Field to the username in the login
 * context.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import type { PhraseId } from '__generated__/phrases';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { ComponentProps } from 'react';

type FieldProps = ComponentProps<typeof Input> & {
  /** The phrase for the placeholder. */
  phrase: PhraseId;
};

export function Field({ phrase, ...props }: FieldProps) {
  // The props come last, so a caller can override padded, required or the placeholder.
  return <Input padded required placeholder={useTranslate({ id: phrase })} {...props} />;
}

/** The username is kept when the member opens another form. */
export function UsernameField(props: FieldProps) {
  const { username, setUsername } = useLoginContext();
  // Passing value or onChange here would cut the field off from the context.
  return <Field value={username} onChange={({ target }) => setUsername(target.value)} {...props} />;
}

/**
 * While loading, the button is also disabled, which prevents a second submit.
 */
export function SubmitButton({ phrase, loading }: { phrase: PhraseId; loading: boolean }) {
  return (
    <Button
      type="submit"
      padded
      text={<Translate id={phrase} />}
      rightIcon={faChevronRight}
      loading={loading}
      disabled={loading}
    />
  );
}
