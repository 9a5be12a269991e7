/*
 * Creates an account from an email address and a password, and signs the new member in with the
 * same call. Success opens the app, while failure leads to the sign-in form with the error in a
 * toast. The terms have to be accepted through a required checkbox, whose label contains a link of
 * its own.
 */
import { Checkbox } from 'app/_components/FormElements/NewCheckbox/Checkbox';
import { ToastVariant } from 'app/_components/ToastNotifications';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { FormContainer } from 'app/_views/LoginView/forms/FormContainer';
import { FormError } from 'app/_views/LoginView/forms/FormError';
import { Field, SubmitButton } from 'app/_views/LoginView/forms/fields';
import { Link } from 'app/_views/LoginView/forms/Link';
import { readFields } from 'app/_views/LoginView/forms/readFields';
import { useLoginToast } from 'app/_views/LoginView/useLoginToast';
import { CONFIG } from 'app/config';
import { useJoinAndAutoLogIn } from 'app/graphql/hooks/session';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { MouseEvent, SubmitEvent } from 'react';
import { useNavigate } from 'react-router';

export function JoinForm() {
  const { enterApp, isEntering } = useLoginContext();
  const { joinAndAutoLogIn, loading, error } = useJoinAndAutoLogIn();
  // Covers both the request and the time the app takes to open, so the button shows loading
  // throughout.
  const isBusy = loading || isEntering;
  const showToast = useLoginToast();
  const navigate = useNavigate();

  const onSubmit = async (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    // Passes on exactly these three inputs, read before the await. The state of the terms checkbox
    // isn't part of the request.
    const result = await joinAndAutoLogIn(readFields(event, 'email', 'password', 'confirmPassword'));
    // Returning here matters: the lines below would otherwise lead a member who has just signed in
    // back to the sign-in form.
    if (result.success) return enterApp('/');
    // The FormError of this form vanishes with the navigation, so the message is repeated in a
    // toast.
    void navigate(loginRoutes.login);
    if (result.error) showToast(result.error.message, ToastVariant.error);
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <Field type="email" name="email" phrase="email" />
        <Field type="password" name="password" phrase="login_password" />
        <Field type="password" name="confirmPassword" phrase="login_confirm_password" />
        <Checkbox padded required inlineLabel label={<TermsLabel />} />
        <SubmitButton phrase="join_now" loading={isBusy} />
        <FormError error={error} />
      </form>
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}

/**
 * Used as the checkbox label, so a click on the link is also a click inside the label.
 */
function TermsLabel() {
  const openTerms = (event: MouseEvent) => {
    // Keeps the click from following the link or toggling the checkbox.
    event.preventDefault();
    // Opens the same address as the href, which keeps the element a real link that can be focused
    // by keyboard.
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
