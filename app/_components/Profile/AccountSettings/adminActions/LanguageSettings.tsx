/*
 * Lets the signed-in member choose a language, taken from the settings context rather than from a
 * profile. A choice is saved first and the app reloads after that; if saving fails, a toast shows
 * the error and nothing reloads.
 */
import { Select } from 'app/_components/FormElements';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { reload } from 'app/_helpers/auth';
import { useSetLanguage } from 'app/graphql/hooks/settings/mutations/useSetLanguage';
import { useSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { memo } from 'react';

/** The signed-in member's own language, even in another member's profile. Reloads the app. */
export const LanguageSettings = memo(() => {
  const { availableLanguages = [], userLanguageCode } = useSettings().settings;
  const { setLanguage } = useSetLanguage();
  const { enqueueError } = useErrorSnackbar();
  // Language and region together form the value: code `en` with region `US` gives `en-US`, the
  // same string that is sent on saving. A `userLanguageCode` of `default` matches no such value,
  // so the first option is shown instead.
  const options = availableLanguages.map(({ language, code, region }) => ({
    label: `${language} (${code}-${region})`,
    value: `${code}-${region}`,
  }));
  return (
    <Select
      padded
      label="Language Setting"
      options={options}
      value={userLanguageCode === 'default' ? options[0]?.value : userLanguageCode}
      onChange={({ target }) =>
        void setLanguage(String(target.value)).then(reload, (error: Error) => enqueueError(error.message))
      }
    />
  );
});
