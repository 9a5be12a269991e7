/*
 * Takes the edits from the page's context and either applies them as a preview or saves them for
 * the whole app. A save runs through the merging hook first, then marks the edits as saved, loads
 * the settings again and ends the preview. Both buttons are disabled while one of the colors has
 * an error.
 */
import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons/faFloppyDisk';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Button } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';
import { useBrandingPageContext } from './BrandingPageContext';
import { useSaveMergedTheme } from './useSaveMergedTheme';

/** Buttons that preview the colors in the whole app, or save all changes for everybody. */
export function ActionButtons() {
  const { primaryColor, secondaryColor, customNeutralPalette, appIcon, appBanner, isModified, noteSaved } =
    useBrandingPageContext();
  const { setPreviewSettings, revertPreview, refetch } = useSettings();
  const { saveThemeSettings, loading } = useSaveMergedTheme();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  // The second color may be null, and then the primary color alone decides.
  const isUnreadable = Boolean(primaryColor.error ?? secondaryColor?.error);

  // The context holds hex digits without the number sign, while the settings expect it: 123456
  // becomes #123456. A missing second color is passed as an empty string.
  const preview = () =>
    setPreviewSettings({
      primaryColor: `#${primaryColor.hex}`,
      secondaryColor: secondaryColor ? `#${secondaryColor.hex}` : '',
      customNeutralPalette,
    });

  const save = async () => {
    try {
      await saveThemeSettings({
        primaryColor,
        secondaryColor,
        appIconFile: appIcon.file,
        appLogoFile: appBanner.file,
        neutralPalette: customNeutralPalette,
      });
    } catch {
      // The edits stay on the page and aren't noted as saved, so the member can try again and is
      // still asked before leaving.
      enqueueError('Updating of the theme settings unsuccessful');
      return;
    }
    // Comes before the refetch because the edits differ from the current theme until that has
    // finished, and leaving in the meantime would bring up the question about unsaved edits.
    noteSaved();
    enqueueSnackbar('Theme settings successfully set. Applying changes...');
    await refetch();
    // The preview ends after the new settings were fetched. Ending it earlier would bring back the
    // old theme for a moment.
    revertPreview();
  };

  return (
    <StyledActions>
      {isModified && (
        <Button
          secondary
          width="auto"
          text={<Translate id="preview" />}
          rightIcon={faMagnifyingGlass}
          disabled={isUnreadable}
          onClick={preview}
        />
      )}
      <Button
        width="auto"
        text={<Translate id="save" />}
        rightIcon={faFloppyDisk}
        disabled={isUnreadable}
        onClick={() => void save()}
      />
      {loading && <SavingToast message="Updating theme settings..." />}
    </StyledActions>
  );
}

const StyledActions = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
`;
