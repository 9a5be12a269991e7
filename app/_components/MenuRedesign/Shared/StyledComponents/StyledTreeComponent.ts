import styled from 'app/theme/styled';

/** The scrolling frame of a menu. */
export const StyledTreeComponent = styled.div`
  height: 100%;
  overflow: hidden auto;
  overscroll-behavior-y: contain;
  scrollbar-color: ${({ theme }) => `${theme.color.sidebarSelected} ${theme.color.sidebar}`};
  scrollbar-width: thin;
`;
