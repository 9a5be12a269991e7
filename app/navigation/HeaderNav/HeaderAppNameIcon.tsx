/*
 * Shows the tenant's picture as a link to the home page, with the tenant's name after it. The
 * settings supply the name and two possible pictures, and the plugin's hook may supply a third
 * that goes before both. Picture and name have separate wrappers with their own ids.
 */
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { onServer } from 'app/_helpers/onServer';
import { routes } from 'app/_helpers/router/routes';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useHeaderLeftLogo } from 'app/plugins/HeaderLeftLogo/useHeaderLeftLogo';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Link } from 'react-router';

/** The tenant's logo, or its name. */
export function HeaderAppNameIcon() {
  const { app_name, app_logo, app_icon_url } = useAppSettings();
  const { isHeaderLeftLogoActive, loading, logoSrc } = useHeaderLeftLogo();
  // The plugin's own picture wins if onServer returns a truthy address for it. Otherwise an active
  // plugin selects app_logo and an inactive one app_icon_url. An active plugin without a usable
  // picture therefore still changes what is shown.
  const logo = onServer(logoSrc ?? '') || (isHeaderLeftLogoActive ? app_logo : app_icon_url);
  return (
    <StyledAppName>
      <ShowHideWrapper id="app-logo">
        <StyledLink to={routes.home}>
          {!loading && <StyledLogo src={logo} alt={`AppName: ${app_name ?? ''}`} />}
        </StyledLink>
      </ShowHideWrapper>
      <ShowHideWrapper id="app-name">
        <StyledName>{app_name}</StyledName>
      </ShowHideWrapper>
    </StyledAppName>
  );
}

const StyledAppName = styled.div`
  display: flex;
  align-items: center;
  min-width: 0;
  height: 100%;
  padding-left: 0.4rem;
  /* A long name is truncated; the logo keeps its width. */
  & > :last-of-type {
    min-width: 0;
  }
`;

const StyledLink = styled(Link)`
  display: block;
  border-radius: 0.375rem;
  ${innerFocusRing}
`;

const StyledLogo = styled.img`
  display: block;
  max-width: 12rem;
  max-height: 2.8125rem;
`;

const StyledName = styled(T6)`
  display: block;
  margin: 0 0.5rem;
  overflow: hidden;
  color: ${({ theme }) => theme.color.primaryText};
  text-overflow: ellipsis;
  white-space: nowrap;
`;
