import styled from 'app/theme/styled';

/** The scroll container of a menu. */
export const StyledTreeComponent = styled.div`
  box-sizing: border-box;
  height: 100%;
  /* Else the shortcuts of the support account, in the corner of the window, would lie over the last row. */
  padding-bottom: 3.25rem;
  overflow: hidden auto;
  overscroll-behavior-y: contain;
  scrollbar-color: ${({ theme }) => `${theme.color.sidebarSelected} ${theme.color.sidebar}`};
  scrollbar-width: thin;
`;
