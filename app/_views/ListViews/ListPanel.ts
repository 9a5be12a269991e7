import styled from 'app/theme/styled';

/** The space around a list and its controls in the panel of a page. */
export const ListPanel = styled.div`
  padding: 0.75rem;
`;
