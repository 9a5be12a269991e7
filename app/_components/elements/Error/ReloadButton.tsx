/*
 * Renders a button that calls the shared `reload` helper, as a first way out of an error.
 */
import { faRepeat } from '@fortawesome/free-solid-svg-icons/faRepeat';
import { Icon } from 'app/_components/Icon/Icon';
import { reload } from 'app/_helpers/auth';
import { T6 } from 'app/theme/typography';
import { StyledButton, StyledButtonContainer } from './styledComponents';

export function ReloadButton() {
  return (
    <StyledButtonContainer>
      <StyledButton type="button" onClick={reload}>
        <T6>Reload</T6>
        <Icon icon={faRepeat} />
      </StyledButton>
    </StyledButtonContainer>
  );
}
