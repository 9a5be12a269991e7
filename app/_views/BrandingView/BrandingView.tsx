/*
 * Shows the editor for the app's colors and images to super administrators, and sends other
 * members to the home page with an error message. The pickers and the buttons don't pass values to
 * each other: they share the edits through the context that wraps the exported component. Nothing
 * is drawn until the user has loaded.
 */
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { routes } from 'app/_helpers/router/routes';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { T1 } from 'app/theme/typography';
import { useEffect } from 'react';
import { Navigate } from 'react-router';
import { ActionButtons } from './ActionButtons';
import { withBrandingPageProvider } from './BrandingPageContextProvider';
import { ColorPickers } from './ColorPickers';
import { NeutralColorsSelectors } from './NeutralColorsSelectors';
import { AppIconPicker, AppLogoPicker } from './PicturePickers';

/** The page where super administrators choose the app's colors and images. */
function BrandingView() {
  const { data: viewer } = useUser();
  // Without this step, a super administrator would be refused while the user is still loading.
  if (!viewer) return null;
  if (viewer.adminLevel !== 'super') return <Refused />;
  return (
    <StyledPage>
      <StyledTitle as="h1">
        <Translate id="customize_app" />
      </StyledTitle>
      <StyledCard>
        <ColorPickers />
        <NeutralColorsSelectors />
        <AppIconPicker />
        <AppLogoPicker />
        <ActionButtons />
      </StyledCard>
    </StyledPage>
  );
}

/**
 * The provider has to be outside of the view, as the pickers and buttons throw an error without
 * its context.
 */
export default withBrandingPageProvider(BrandingView);

function Refused() {
  const { enqueueError } = useErrorSnackbar();
  const message = useTranslate({ id: 'page_access_denied' });
  // Runs as an effect because rendering must not have side effects. The void operator drops the
  // return value, which React would otherwise take for a cleanup function.
  useEffect(() => void enqueueError(message), [enqueueError, message]);
  // Replaces the history entry, so that going back doesn't lead to the refused page again.
  return <Navigate replace to={routes.home} />;
}

const StyledPage = styled.div`
  box-sizing: border-box;
  height: 100%;
  padding: 1rem 0.5rem 4rem;
  overflow-y: auto;
`;

const StyledTitle = styled(T1)`
  display: block;
  margin: 0 auto 1rem;
  text-align: center;
`;

const StyledCard = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  box-sizing: border-box;
  max-width: 40rem;
  margin: 0 auto;
  padding: 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
