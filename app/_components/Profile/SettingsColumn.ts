import styled from 'app/theme/styled';

/** The centered column of each profile tab. */
export const SettingsColumn = styled.div`
  box-sizing: border-box;
  width: 26rem;
  max-width: 100%;
  margin: 0 auto;
  padding: 0.5rem 0.5rem 1rem;
`;
