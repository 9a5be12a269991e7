import { Button } from 'app/_components/FormElements/NewButton';
import styled from 'app/theme/styled';

/** The button that fills a row. */
export const StyledLinkButton = styled(Button)`
  justify-content: flex-start;
  height: auto;
  min-height: 2.5rem;
  svg {
    color: ${({ theme, quaternary }) => (quaternary ? theme.color.accentText : 'inherit')};
  }
`;
