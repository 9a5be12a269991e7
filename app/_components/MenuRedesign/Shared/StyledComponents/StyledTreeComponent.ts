import styled from 'app/theme/styled';

/** The scroll container of a menu. */
export const StyledTreeComponent = styled.div`
  box-sizing: border-box;
  height: 100%;
  /* Otherwise, the support account's buttons in the window's corner would cover the last row. */
  padding-bottom: 3.25rem;
  overflow: hidden auto;
  overscroll-behavior-y: contain;
  scrollbar-color: ${({ theme }) => `${theme.color.sidebarSelected} ${theme.color.sidebar}`};
  scrollbar-width: thin;
`;
