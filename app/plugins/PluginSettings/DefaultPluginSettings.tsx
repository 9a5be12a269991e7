import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { withUpdatePluginSettingsWrapper } from './withUpdatePluginSettingsWrapper';

/** For types whose options nobody can change here; who sees them can be. */
export default withUpdatePluginSettingsWrapper(() => <StyledText>[WIP]</StyledText>);

const StyledText = styled(T6)`
  margin: 0.25rem 0;
`;
