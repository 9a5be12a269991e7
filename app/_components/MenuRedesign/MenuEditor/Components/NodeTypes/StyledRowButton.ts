import { StyledBackground } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import { bareButton } from 'app/theme/bareButton';
import styled from 'app/theme/styled';

/** A row that is a single button. */
export const StyledRowButton = styled(StyledBackground.withComponent('button'))`
  ${bareButton}
`;
