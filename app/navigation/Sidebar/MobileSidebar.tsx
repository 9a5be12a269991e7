import 'app/theme/kitTheme';
import SwipeableDrawer from '@mui/material/SwipeableDrawer';
import { keepUploadsBehindMenu } from 'app/_components/ToastNotifications/keepToastsAbove';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { type ReactNode, useEffect, useState } from 'react';
import { SearchInput } from './SearchInput';
import { StyledColumn, StyledMenuArea, StyledSearchRow } from './sidebarStyles';

/** The width in pixels of the area at the edge that starts a swipe. A wider one would block taps on the page. */
const SWIPE_STRIP = 10;

/** The menu on small screens. Slides in below the header. */
export default function MobileSidebar({ children }: { children: ReactNode }) {
  const { isSidebarOpen, toggleSidebar } = useAppDrawers();
  const label = useTranslate({ id: 'menu' });
  // Renders the menu when it first opens, and keeps its state after that.
  const [wasOpened, setOpened] = useState(isSidebarOpen);
  if (isSidebarOpen && !wasOpened) setOpened(true);
  useCloseOnBack(toggleSidebar(false), isSidebarOpen);
  useEffect(() => (isSidebarOpen ? keepUploadsBehindMenu() : undefined), [isSidebarOpen]);
  return (
    <StyledDrawer
      open={isSidebarOpen}
      onOpen={toggleSidebar(true)}
      onClose={toggleSidebar(false)}
      swipeAreaWidth={SWIPE_STRIP}
      slotProps={{ paper: { 'aria-label': label } }}
    >
      <StyledPanel aria-label={label}>
        <StyledSearchRow>
          <SearchInput />
        </StyledSearchRow>
        <StyledMenuArea>{wasOpened && children}</StyledMenuArea>
      </StyledPanel>
    </StyledDrawer>
  );
}

const StyledDrawer = styled(SwipeableDrawer)`
  &,
  .MuiBackdrop-root,
  .MuiDrawer-paper {
    top: ${({ theme }) => theme.dimensions.headerHeight};
  }
  .MuiDrawer-paper {
    height: auto;
    bottom: 0;
  }
`;

const StyledPanel = styled(StyledColumn.withComponent('nav'))`
  width: ${({ theme }) => theme.dimensions.lockedSidebarWidth}px;
  max-width: 100vw;
`;
