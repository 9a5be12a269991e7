import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import { useLoginContext } from '../../LoginContext';
import { loginRoutes } from '../../loginRoutes';
import { FormContainer } from '../FormContainer';
import { FormError } from '../FormError';
import { Link } from '../Link';
import type { LoginFormProps } from './LoginForm';

/** Username and password. An app can hide the password until the server asks for one. */
export function DefaultLoginForm({ onSubmit, error, loading, loginResponse }: LoginFormProps) {
  const { username, setUsername } = useLoginContext();
  const { hide_password_field } = useAppSettings();
  const passwordRequest = useTranslate({ id: 'enter_password' });
  const showPassword = !hide_password_field || error?.message === passwordRequest;
  const usernameText = useTranslate({ id: 'login_msg_email_or_usr' });
  const passwordText = useTranslate({ id: 'login_password' });
  return (
    <FormContainer loginResponse={loginResponse} error={error}>
      <form onSubmit={onSubmit}>
        <Input
          padded
          required
          name="username"
          placeholder={usernameText}
          value={username}
          onChange={({ target }) => setUsername(target.value)}
        />
        {showPassword && <Input padded type="password" name="password" placeholder={passwordText} />}
        <Button
          padded
          text={<Translate id="log_in" />}
          rightIcon={faChevronRight}
          loading={loading}
          disabled={loading}
        />
        <FormError error={error} />
      </form>
      <Link to={loginRoutes.sendResetPasswordRequest}>
        <Translate id="login_no_access" />
      </Link>
      {isNative() && (
        <Link to={loginRoutes.main}>
          <Translate id="back_arrows" />
        </Link>
      )}
    </FormContainer>
  );
}
