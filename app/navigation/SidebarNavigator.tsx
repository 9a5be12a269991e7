import Fade from '@mui/material/Fade';
import { Loader } from 'app/_components/elements/NewLoader';
import { PostListRefetchContextProvider } from 'app/graphql/hooks/posts/PostListRefetchContext';
import styled from 'app/theme/styled';
import { Suspense } from 'react';
import { EditThemeContextProvider } from './EditThemeContext';
import { frameRoutes } from './frameRoutes';
import { LocalReadPostContextProvider } from './LocalReadPostContext';
import { MainContainer, MainViewPaneWrapper } from './MainContainer';
import { RightDrawer } from './RightDrawer/RightDrawer';
import { RouteNotFoundToastMessage } from './RouteNotFoundToastMessage';
import { RouteSwitch } from './RouteSwitch';
import { SplitPaneContextProvider } from './SplitPane/SplitPaneContext';

/** Draws what every signed-in page shares, and the page that the address names. */
export function SidebarNavigator() {
  return (
    <EditThemeContextProvider>
      <SplitPaneContextProvider showDetails={false}>
        <Fade in timeout={2000}>
          <StyledFrame>
            <LocalReadPostContextProvider>
              <PostListRefetchContextProvider>
                <MainContainer>
                  <MainViewPaneWrapper>
                    <Suspense fallback={<Loader />}>
                      <RouteSwitch entries={frameRoutes} fallback={<RouteNotFoundToastMessage />} />
                    </Suspense>
                  </MainViewPaneWrapper>
                  <RightDrawer />
                </MainContainer>
              </PostListRefetchContextProvider>
            </LocalReadPostContextProvider>
          </StyledFrame>
        </Fade>
      </SplitPaneContextProvider>
    </EditThemeContextProvider>
  );
}

const StyledFrame = styled.div`
  width: 100%;
  height: 100%;
`;
