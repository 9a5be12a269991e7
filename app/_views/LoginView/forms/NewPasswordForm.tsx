import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { useLoginWithAuthTypeCheck, useResetPassword } from 'app/graphql/hooks/session';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type FormEvent, useState } from 'react';
import { useSearchParams } from 'react-router';
import { useLoginContext } from '../LoginContext';
import { FormContainer } from './FormContainer';
import { FormError } from './FormError';
import { readFields } from './readFields';

/** Where the link in the mail about a forgotten password leads. */
export function NewPasswordForm() {
  const { username, setUsername, enterApp, isEntering } = useLoginContext();
  const reset = useResetPassword();
  const login = useLoginWithAuthTypeCheck();
  const [search] = useSearchParams();
  const [ownError, setOwnError] = useState<{ message: string } | null>(null);
  const email = useTranslate({ id: 'email' });
  const newPassword = useTranslate({ id: 'login_password' });
  const repeated = useTranslate({ id: 'login_confirm_password' });
  const isBusy = reset.loading || login.loading || isEntering;

  const onSubmit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    setOwnError(null);
    const { password, confirmPassword } = readFields(event, 'password', 'confirmPassword');
    if (password !== confirmPassword) return setOwnError({ message: 'Password Mismatch' });
    const result = await reset.resetPassword({ username, password, token: search.get('token') });
    if (!result.success) return setOwnError(result.error ?? null);
    if ((await login.loginWithAuthTypeCheck({ username, password })).success) enterApp('/');
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <Input
          padded
          required
          name="email"
          placeholder={email}
          value={username}
          onChange={({ target }) => setUsername(target.value)}
        />
        <Input padded required type="password" name="password" placeholder={newPassword} />
        <Input padded required type="password" name="confirmPassword" placeholder={repeated} />
        <Button
          padded
          text={<Translate id="submit" />}
          rightIcon={faChevronRight}
          loading={isBusy}
          disabled={isBusy}
        />
        <FormError error={ownError ?? login.error} />
      </form>
    </FormContainer>
  );
}
