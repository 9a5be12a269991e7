/*
 * Builds the shell around the signed-in pages: shared providers outside, then the frame with the
 * header, the sidebar and the main container. RouteSwitch picks the page from appRoutes, or the
 * fallback if no entry matches. The sidebar and the pages lie under the same providers, so the
 * search field and the menu use one menu context, and a list item on a page can open the split
 * pane's details.
 */
import { MenuProvider } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { PostListRefetchContextProvider } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { appRoutes } from './appRoutes';
import { DefaultPrivateRoute } from './DefaultPrivateRoute';
import { EditThemeContextProvider } from './EditThemeContext';
import { GlobalAdminButtons } from './GlobalAdminButtons';
import { HeaderNav } from './HeaderNav';
import { LocalReadPostContextProvider } from './LocalReadPostContext';
import { MainContainer, MainViewPaneWrapper } from './MainContainer';
import { RightDrawer } from './RightDrawer/RightDrawer';
import { RouteSwitch } from './RouteSwitch';
import { Sidebar } from './Sidebar';
import { SkipLink } from './SkipLink';
import { SplitPaneContextProvider } from './SplitPane/SplitPaneContext';
import { ThemePreviewIndicator } from './ThemePreviewIndicator';

/** Renders the parts that all signed-in pages share, and the page of the current URL. */
export function SidebarNavigator({ userId }: { userId?: number }) {
  // The split pane's provider reads the location, so this needs a router above it.
  // `showDetails={false}` is just the starting point: a URL such as /rooms/7?page=x names an open
  // item and starts with the details shown.
  return (
    <EditThemeContextProvider>
      <SplitPaneContextProvider showDetails={false}>
        <MenuProvider userId={userId}>
          <StyledFrame>
            <SkipLink />
            <HeaderNav />
            <LocalReadPostContextProvider>
              <PostListRefetchContextProvider>
                <Sidebar />
                <MainContainer>
                  <MainViewPaneWrapper>
                    <RouteSwitch entries={appRoutes} fallback={<DefaultPrivateRoute />} />
                  </MainViewPaneWrapper>
                  <RightDrawer />
                </MainContainer>
              </PostListRefetchContextProvider>
            </LocalReadPostContextProvider>
            <GlobalAdminButtons />
            <ThemePreviewIndicator />
          </StyledFrame>
        </MenuProvider>
      </SplitPaneContextProvider>
    </EditThemeContextProvider>
  );
}

/**
 * Under reduced motion the animation isn't set, and the frame appears at once.
 */
const StyledFrame = styled.div`
  width: 100%;
  height: 100%;
  @media (prefers-reduced-motion: no-preference) {
    animation: ${fadeIn} 2s ease-out;
  }
`;
