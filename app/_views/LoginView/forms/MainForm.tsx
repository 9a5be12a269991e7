/*
 * Offers signing in, a way to get an account and, if the settings contain a text for it, the about
 * page. Which routes the first two open depends on whether the app is tied to one organization.
 */
import { faRightToBracket } from '@fortawesome/free-solid-svg-icons/faRightToBracket';
import { Button } from 'app/_components/FormElements/NewButton';
import { isGenericNativeApp } from 'app/_helpers/auth';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useNavigate } from 'react-router';
import { FormContainer } from './FormContainer';
import { Link } from './Link';

/** The start page of the phone apps. */
export function MainForm() {
  const { about_us } = useAppSettings();
  const navigate = useNavigate();
  // Decides both the button and the link. A generic app has to find the organization first, so it
  // leads to the search and the access request; other apps lead directly to signing in and
  // joining.
  const isGeneric = isGenericNativeApp();
  return (
    <FormContainer>
      <StyledColumn>
        <Button
          padded
          text={<Translate id="log_in" />}
          rightIcon={faRightToBracket}
          onClick={() => void navigate(isGeneric ? loginRoutes.find : loginRoutes.login)}
        />
        {isGeneric ? (
          <Link to={loginRoutes.access}>
            <Translate id="get_access" />
          </Link>
        ) : (
          <Link to={loginRoutes.join}>
            <Translate id="join_now" />
          </Link>
        )}
        {about_us && (
          <Link to={loginRoutes.about}>
            <Translate id="about_us" />
          </Link>
        )}
      </StyledColumn>
    </FormContainer>
  );
}

const StyledColumn = styled.div`
  width: 12rem;
  margin: 0 auto;
`;
