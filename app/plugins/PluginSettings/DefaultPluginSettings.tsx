import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { withUpdatePluginSettingsWrapper } from './withUpdatePluginSettingsWrapper';

/** For types without editable options. Administrators can still choose who sees them. */
export default withUpdatePluginSettingsWrapper(() => <StyledText>[WIP]</StyledText>);

const StyledText = styled(T6)`
  margin: 0.25rem 0;
`;
