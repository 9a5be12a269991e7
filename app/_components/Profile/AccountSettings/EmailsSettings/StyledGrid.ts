import styled from 'app/theme/styled';

/** A row of the table of email addresses. */
export const StyledGrid = styled.div`
  display: grid;
  grid-template-columns: 4fr repeat(3, minmax(4rem, 1fr));
  align-items: center;
  min-height: 2.5rem;
  padding: 0 0.25rem;
  & > * {
    min-width: 0;
  }
  & > * + * {
    display: flex;
    justify-content: flex-end;
  }
`;
