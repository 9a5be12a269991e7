import styled from 'app/theme/styled';

/** The heading of a section, with its controls at the end of the line. */
export const StyledHeadline = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  min-height: 2.5rem;
  h2 {
    margin: 0;
  }
`;

/** The filters above a list. */
export const StyledFilters = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
  container-type: inline-size;
`;
