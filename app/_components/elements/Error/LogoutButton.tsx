/*
 * Offers a way to log in again after an error, by handing the click to `startAtLogout`, so the
 * member goes through logout first.
 */
import { faRightToBracket } from '@fortawesome/free-solid-svg-icons/faRightToBracket';
import { Icon } from 'app/_components/Icon/Icon';
import { startAtLogout } from 'app/_helpers/auth/goToLogout';
import { T5, T6 } from 'app/theme/typography';
import { StyledButton, StyledButtonContainer } from './styledComponents';

export function LogoutButton() {
  return (
    <>
      <T5>or log back in</T5>
      <StyledButtonContainer>
        <StyledButton type="button" onClick={startAtLogout}>
          <T6>Login</T6>
          <Icon icon={faRightToBracket} />
        </StyledButton>
      </StyledButtonContainer>
    </>
  );
}
