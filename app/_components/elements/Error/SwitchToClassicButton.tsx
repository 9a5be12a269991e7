/*
 * Offers to leave the redesign after an error, by setting a cookie and reloading. It renders
 * nothing in the native app or when `isFullyOnRedesign` returns true.
 */
import { faArrowRotateRight } from '@fortawesome/free-solid-svg-icons/faArrowRotateRight';
import { Icon } from 'app/_components/Icon/Icon';
import { isFullyOnRedesign, reload, setCookie } from 'app/_helpers/auth';
import { isNative } from 'app/native/isNative';
import { T5, T6 } from 'app/theme/typography';
import { StyledButton, StyledButtonContainer } from './styledComponents';

/** Only if the server still offers the classic interface. */
export function SwitchToClassicButton() {
  if (isNative() || isFullyOnRedesign()) return null;
  const switchToClassic = () => {
    // The cookie has to be set before the reload, so that the new page request already carries it.
    setCookie('redesign_active', 'false');
    reload();
  };
  return (
    <>
      <T5>If that didn't help... </T5>
      <StyledButtonContainer>
        <StyledButton type="button" onClick={switchToClassic}>
          <T6>Switch to classic</T6>
          <Icon icon={faArrowRotateRight} />
        </StyledButton>
      </StyledButtonContainer>
    </>
  );
}
