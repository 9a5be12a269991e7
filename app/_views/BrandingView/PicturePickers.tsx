/*
 * Lets the member choose and crop the app's icon and its banner. Each choice puts the file and its
 * URL into the page's context together: the file is what gets saved, and the URL is what the
 * selector shows.
 */
import { ImageCropSelector } from 'app/_components/ImageCropSelector';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useBrandingPageContext } from './BrandingPageContext';

/**
 * The icon is a square PNG of 512 by 512.
 */
export function AppIconPicker() {
  const { appIcon, setAppIcon } = useBrandingPageContext();
  return (
    <ImageCropSelector
      label={<Translate id="branding_app_icon_label" />}
      buttonText={<Translate id="select_icon" />}
      defaultUrl={appIcon.url}
      width={512}
      height={512}
      scale={4}
      accept="image/png"
      onChange={(file, url) => setAppIcon({ file: file as File, url })}
    />
  );
}

/** The image on the sign-in page and the home page. */
export function AppLogoPicker() {
  // Only the height is given here, unlike for the icon, and other image types are accepted too.
  const { appBanner, setAppBanner } = useBrandingPageContext();
  return (
    <ImageCropSelector
      label={<Translate id="branding_welcome_banner_label" />}
      buttonText={<Translate id="select_banner" />}
      defaultUrl={appBanner.url}
      height={100}
      accept="image/*"
      onChange={(file, url) => setAppBanner({ file: file as File, url })}
    />
  );
}
