/*
 * Shows the home page: the plugin's home screen if one is active, otherwise a card with the logo,
 * welcome text, blurb and featured posts. Logo and welcome text each sit in a wrapper with an ID
 * of their own. The page is a component separate from the exported one so that the error boundary
 * is above it and catches what its hooks throw.
 */
import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { HomeBlurb } from 'app/plugins/HomeBlurb';
import { HomeScreen, useHomeScreenPlugin } from 'app/plugins/HomeScreen';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import { FeaturedPostListPreview } from './FeaturedPostListPreview';

/** The content beside the home feed while no post is open. */
export function DefaultHomeView() {
  return (
    <ErrorBoundary>
      <HomePage />
    </ErrorBoundary>
  );
}

function HomePage() {
  const { app_name: appname, app_logo } = useAppSettings();
  // Must stay above the early returns below, since React needs the same hooks in each render.
  const welcome = useTranslate({ id: 'home_welcome_header', extraProps: { appname } });
  const { isHomeScreenActive, loading } = useHomeScreenPlugin();
  // Waits for the plugin's answer, or the default page could flash up before the plugin's screen
  // replaces it.
  if (loading) return <Loader size={75} />;
  if (isHomeScreenActive) return <HomeScreen />;
  return (
    <StyledPage>
      <StyledCard>
        {app_logo && (
          <ShowHideWrapper id="home-page-logo">
            <StyledLogo src={app_logo} alt="App Logo" />
          </ShowHideWrapper>
        )}
        <StyledColumn>
          <ShowHideWrapper id="home-page-header">
            <StyledWelcome as="h2">
              <MessageHTMLContent textContent={welcome} />
            </StyledWelcome>
          </ShowHideWrapper>
          <HomeBlurb />
          <FeaturedPostListPreview />
        </StyledColumn>
      </StyledCard>
    </StyledPage>
  );
}

const StyledPage = styled.div`
  display: flex;
  justify-content: center;
  padding: 1rem;
`;

/**
 * The padding counts towards the width, so the card fills a narrow page without overflowing it.
 */
const StyledCard = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1.5rem;
  box-sizing: border-box;
  width: 100%;
  max-width: 50rem;
  padding: 2rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const StyledLogo = styled.img`
  display: block;
  max-width: 100%;
`;

/**
 * At most 37.5rem wide, and on narrow cards 2rem less than the space inside: 20rem of space gives
 * a column of 18rem.
 */
const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
  width: 37.5rem;
  max-width: calc(100% - 2rem);
`;

const StyledWelcome = styled(T3)`
  margin: 0;
  text-align: center;
`;
