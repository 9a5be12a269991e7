/*
 * Asks the server what kind of account a username has and continues accordingly: joining, the
 * default password form or a sign-in without a password. Two hooks work in sequence, the
 * verification first and the login only for one account type. Their errors share one place in the
 * form, and the login response goes to FormContainer, which acts on it. The links below the form
 * lead to the same destinations without the check.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { FormContainer } from 'app/_views/LoginView/forms/FormContainer';
import { FormError } from 'app/_views/LoginView/forms/FormError';
import { UsernameField } from 'app/_views/LoginView/forms/fields';
import { Link } from 'app/_views/LoginView/forms/Link';
import { useLoginWithAuthTypeCheck, useVerifyJoinNow } from 'app/graphql/hooks/session';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { JoinNowUserType } from 'app/graphql/hooks/session/query/useVerifyJoinNow';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T2, T5 } from 'app/theme/typography';
import type { SubmitEvent } from 'react';
import { useNavigate } from 'react-router';

/**
 * The parameter makes LoginForm skip the alternative version. Without it, this route would show
 * the present form again.
 */
const regularLoginPageRoute = `${loginRoutes.login}?ignoreAlternateVersion=1`;

/** First checks the type of the member's account, then opens the form or the single sign-on for it. */
export default function PelnaLoginForm() {
  const { username } = useLoginContext();
  const verification = useVerifyJoinNow();
  const login = useLoginWithAuthTypeCheck();
  const navigate = useNavigate();
  // An error of the verification takes precedence over one of the login, as the login depends on
  // its result.
  const error = verification.error ?? login.error;

  const onSubmit = async (event: SubmitEvent) => {
    event.preventDefault();
    const result = await verification.verifyJoinNow({ username });
    // Nothing more to do here, since the hook's error is already shown through the line above.
    if (!result.success) return;
    // At most one of these conditions holds. With any other type the member stays on this form.
    if (result.userType === JoinNowUserType.unclaimed) void navigate(loginRoutes.join);
    if (result.userType === JoinNowUserType.localUser) void navigate(regularLoginPageRoute);
    // Sends no password. The result isn't awaited, because FormContainer receives it as
    // login.response.
    if (result.userType === JoinNowUserType.sooUser) void login.loginWithAuthTypeCheck({ username });
  };

  return (
    <FormContainer loginResponse={login.response} error={error}>
      <StyledHeader>
        <Translate id="login_header" />
      </StyledHeader>
      <form onSubmit={(event) => void onSubmit(event)}>
        <StyledRow>
          <UsernameField fullWidth padded={false} name="username" phrase="employee_id_or_email" />
          <Button
            type="submit"
            width="2.5rem"
            title="Continue"
            rightIcon={faChevronRight}
            disabled={verification.loading || login.loading}
          />
        </StyledRow>
        <StyledErrorArea>
          <FormError error={error} />
        </StyledErrorArea>
      </form>
      <StyledLinks>
        <Link to={loginRoutes.join}>
          <Translate id="join" />
        </Link>
        /
        <Link to={regularLoginPageRoute}>
          <Translate id="login_as_guest" />
        </Link>
      </StyledLinks>
      <Link to={loginRoutes.about}>
        <Translate id="about_us" />
      </Link>
    </FormContainer>
  );
}

const StyledHeader = styled(T2)`
  display: block;
  color: ${({ theme }) => theme.color.fadedText};
  text-align: center;
`;

/**
 * The button would otherwise shrink beside the input; without padding, its 2.5rem are left to the
 * icon.
 */
const StyledRow = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-top: 1rem;
  button {
    flex: none;
    padding: 0;
  }
`;

/**
 * Reserves room for an error, so a short message doesn't move the links below.
 */
const StyledErrorArea = styled.div`
  min-height: 4rem;
  padding-top: 0.5rem;
  border-bottom: 2px solid ${({ theme }) => theme.color.neutral[400]};
`;

/**
 * Link centers itself with automatic side margins. In a flex row these would take up the free
 * space and push the two links away from the slash, so they are reset.
 */
const StyledLinks = styled(T5)`
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  a {
    margin-inline: 0;
  }
`;
