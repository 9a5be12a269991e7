import { DEFAULT_PRIMARY_COLOR } from 'app/theme/defaultTheme';
import styled from 'app/theme/styled';

export const StyledButtonContainer = styled.div`
  display: flex;
  justify-content: center;
  margin: 0.5rem;
`;

// Uses the default color, since the tenant's colors may have failed to load.
export const StyledButton = styled.button`
  display: flex;
  align-items: center;
  padding: 0 0 0 0.5rem;
  border: none;
  border-radius: 0.375rem;
  background: ${DEFAULT_PRIMARY_COLOR};
  color: white;
  cursor: pointer;
`;
