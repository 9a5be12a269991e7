import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { useClaimAccountAndAutoLogIn } from 'app/graphql/hooks/session';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { FormEvent } from 'react';
import { useLoginContext } from '../LoginContext';
import { loginRoutes } from '../loginRoutes';
import { FormContainer } from './FormContainer';
import { FormError } from './FormError';
import { Link } from './Link';
import { readFields } from './readFields';

/** For people whose account an administrator has made already. */
export function ClaimAccountForm() {
  const { username, setUsername, enterApp, isEntering } = useLoginContext();
  const { claimAccountAndAutoLogIn, loading, error } = useClaimAccountAndAutoLogIn();
  const isBusy = loading || isEntering;
  const employeeId = useTranslate({ id: 'employee_id' });
  const dateOfBirth = useTranslate({ id: 'date_of_birth' });
  const email = useTranslate({ id: 'email_address' });
  const phone = useTranslate({ id: 'phone_number' });
  const password = useTranslate({ id: 'login_password' });
  const confirmPassword = useTranslate({ id: 'login_confirm_password' });

  const onSubmit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { phone: phoneNumber, ...fields } = readFields(
      event,
      'dateOfBirth',
      'email',
      'phone',
      'password',
      'confirmPassword',
    );
    const result = await claimAccountAndAutoLogIn({ username, phoneNumber, ...fields });
    if (result.success) enterApp('/');
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <Input
          padded
          required
          placeholder={employeeId}
          value={username}
          onChange={({ target }) => setUsername(target.value)}
        />
        {/* Browsers show no placeholder in a date field. */}
        <Input padded required type="date" name="dateOfBirth" label={dateOfBirth} />
        <Input padded required type="email" name="email" placeholder={email} />
        <Input padded required type="tel" name="phone" placeholder={phone} />
        <Input padded required type="password" name="password" placeholder={password} />
        <Input padded required type="password" name="confirmPassword" placeholder={confirmPassword} />
        <Button
          padded
          text={<Translate id="join_now" />}
          rightIcon={faChevronRight}
          loading={isBusy}
          disabled={isBusy}
        />
        <FormError error={error} />
      </form>
      <Link to={loginRoutes.login}>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}
