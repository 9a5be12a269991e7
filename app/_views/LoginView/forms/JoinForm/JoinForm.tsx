import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { Checkbox } from 'app/_components/FormElements/NewCheckbox/Checkbox';
import { Input } from 'app/_components/FormElements/NewInput';
import { ToastVariant } from 'app/_components/ToastNotifications';
import { CONFIG } from 'app/config';
import { useJoinAndAutoLogIn } from 'app/graphql/hooks/session';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { FormEvent, MouseEvent } from 'react';
import { useNavigate } from 'react-router';
import { useLoginContext } from '../../LoginContext';
import { loginRoutes } from '../../loginRoutes';
import { useLoginToast } from '../../useLoginToast';
import { FormContainer } from '../FormContainer';
import { FormError } from '../FormError';
import { Link } from '../Link';
import { readFields } from '../readFields';

export function JoinForm() {
  const { enterApp, isEntering } = useLoginContext();
  const { joinAndAutoLogIn, loading, error } = useJoinAndAutoLogIn();
  const isBusy = loading || isEntering;
  const showToast = useLoginToast();
  const navigate = useNavigate();
  const email = useTranslate({ id: 'email' });
  const password = useTranslate({ id: 'login_password' });
  const confirmPassword = useTranslate({ id: 'login_confirm_password' });

  const onSubmit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const result = await joinAndAutoLogIn(readFields(event, 'email', 'password', 'confirmPassword'));
    if (result.success) return enterApp('/');
    void navigate(loginRoutes.login);
    if (result.error) showToast(result.error.message, ToastVariant.error);
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <Input padded required type="email" name="email" placeholder={email} />
        <Input padded required type="password" name="password" placeholder={password} />
        <Input padded required type="password" name="confirmPassword" placeholder={confirmPassword} />
        <Checkbox padded required inlineLabel label={<TermsLabel />} />
        <Button
          padded
          text={<Translate id="join_now" />}
          rightIcon={faChevronRight}
          loading={isBusy}
          disabled={isBusy}
        />
        <FormError error={error} />
      </form>
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}

function TermsLabel() {
  const openTerms = (event: MouseEvent) => {
    // Neither the address of this page nor the box changes.
    event.preventDefault();
    openExternalLink(CONFIG.termsUrl);
  };
  return (
    <>
      <Translate id="agree_terms" />
      <StyledTerms href={CONFIG.termsUrl} onClick={openTerms}>
        <Translate id="terms" />
      </StyledTerms>
    </>
  );
}

const StyledTerms = styled.a`
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.accentText};
  ${focusRing}
`;
