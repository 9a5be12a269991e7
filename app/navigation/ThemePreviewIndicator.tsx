/*
 * Floats a banner over the page for as long as the settings context reports a preview. The preview
 * itself lives in that context, so the banner survives a change of page, and reverting is a call
 * to the context. A second button leads back to the branding page and is left out where the member
 * is already on one of its paths.
 */
import { faArrowRight } from '@fortawesome/free-solid-svg-icons/faArrowRight';
import { faRotateLeft } from '@fortawesome/free-solid-svg-icons/faRotateLeft';
import { Button } from 'app/_components/FormElements/NewButton';
import { useAskBeforeUnload } from 'app/_helpers/hooks/useAskBeforeUnload';
import { BRANDING_PATHS, routes } from 'app/_helpers/router/routes';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useLocation, useNavigate } from 'react-router';

/** Shown on every page while an administrator previews colors that aren't saved. */
export function ThemePreviewIndicator() {
  const { isPreview, revertPreview } = useSettings();
  const navigate = useNavigate();
  const { pathname } = useLocation();
  // Only a reload loses the preview.
  useAskBeforeUnload(isPreview);
  // Stands after the hooks, which have to run in the same order on every render, with or without a
  // preview.
  if (!isPreview) return null;
  return (
    <StyledBanner role="status">
      <StyledLabel>
        <Translate id="preview_mode" />
      </StyledLabel>
      <Button
        width="auto"
        text={<Translate id="revert" />}
        rightIcon={faRotateLeft}
        onClick={revertPreview}
      />
      {!BRANDING_PATHS.includes(pathname) && (
        <Button
          secondary
          width="auto"
          text={<Translate id="branding_return" />}
          rightIcon={faArrowRight}
          onClick={() => void navigate(routes.brandingPage)}
        />
      )}
    </StyledBanner>
  );
}

/**
 * `left` puts the banner's left edge in the middle, and the transform moves it back by half its
 * own width. Its z-index is just below the skip link's 1260.
 */
const StyledBanner = styled.div`
  position: fixed;
  bottom: 0.5rem;
  left: 50%;
  z-index: 1250;
  display: flex;
  gap: 0.5rem;
  transform: translateX(-50%);
`;

/**
 * These colors don't come from the theme, so the previewed ones can't make the label unreadable.
 */
const StyledLabel = styled(T6)`
  display: flex;
  align-items: center;
  height: 2.5rem;
  padding: 0 1rem;
  border-radius: 0.375rem;
  background: rgba(0, 0, 0, 0.6);
  color: white;
`;
