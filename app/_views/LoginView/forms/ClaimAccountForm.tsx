/*
 * Lets a member complete an existing account with personal details and a new password, then opens
 * the app. The username comes from the login context and the other values from the form at submit.
 * One mutation claims the account and signs in, so no separate login call follows.
 */
import { Input } from 'app/_components/FormElements/NewInput';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { useClaimAccountAndAutoLogIn } from 'app/graphql/hooks/session';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { SubmitEvent } from 'react';
import { FormContainer } from './FormContainer';
import { FormError } from './FormError';
import { Field, SubmitButton, UsernameField } from './fields';
import { Link } from './Link';
import { readFields } from './readFields';

/** For people whose account was already created by an administrator. */
export function ClaimAccountForm() {
  const { username, enterApp, isEntering } = useLoginContext();
  const { claimAccountAndAutoLogIn, loading, error } = useClaimAccountAndAutoLogIn();
  // Stays true from the request into the entering phase, so the button doesn't become active again
  // in between.
  const isBusy = loading || isEntering;
  const dateOfBirth = useTranslate({ id: 'date_of_birth' });

  const onSubmit = async (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    // Only phone is renamed, to phoneNumber. The other values keep their input names, so each name
    // listed here has to match what the mutation expects.
    const { phone: phoneNumber, ...fields } = readFields(
      event,
      'dateOfBirth',
      'email',
      'phone',
      'password',
      'confirmPassword',
    );
    const result = await claimAccountAndAutoLogIn({ username, phoneNumber, ...fields });
    // After a failure the form stays open, and FormError shows the error of the hook.
    if (result.success) enterApp('/');
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <UsernameField phrase="employee_id" />
        {/* Has a label, since browsers show no placeholder in a date input. */}
        <Input padded required type="date" name="dateOfBirth" label={dateOfBirth} />
        <Field type="email" name="email" phrase="email_address" />
        <Field type="tel" name="phone" phrase="phone_number" />
        <Field type="password" name="password" phrase="login_password" />
        <Field type="password" name="confirmPassword" phrase="login_confirm_password" />
        <SubmitButton phrase="join_now" loading={isBusy} />
        <FormError error={error} />
      </form>
      <Link to={loginRoutes.login}>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}
