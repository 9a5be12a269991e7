/*
 * Holds back the app until the settings have loaded, then provides them together with translations
 * and a color preview. The preview lives only in this component's state and is laid over the
 * loaded settings when the context value is built, so reverting it just drops that state.
 * `PassedSettingsProvider` offers the same context for fixed settings, without loading or
 * previews.
 */
import { GlobalError } from 'app/_components/elements/Error/GlobalError';
import { Loader } from 'app/_components/elements/NewLoader';
import { asWrapper } from 'app/_helpers/asWrapper';
import { translateThemeSettings } from 'app/theme/utils';
import { type ReactNode, useMemo, useState } from 'react';
import type { LoadedSettings } from './loadedSettings';
import { type PreviewSettings, SettingsContext, type SettingsContextValue } from './SettingsContext';
import { TranslationContextProvider } from './TranslationContext';
import { useLoadSettings } from './useLoadSettings';

/** Loads the tenant's settings before anything else renders, and provides them to all components. */
export function SettingsProvider({ children }: { children: ReactNode }) {
  const { loading, error, data, refetch } = useLoadSettings();
  // A preview ends when newer settings have loaded.
  const [preview, setPreview] = useState<{ colors: PreviewSettings; triedOn: LoadedSettings | null } | null>(
    null,
  );

  // Memoized, since a new object on each render would make every reader of the context render
  // again.
  const value = useMemo<SettingsContextValue | null>(() => {
    if (!data) return null;
    return {
      settings: preview?.triedOn === data ? withColors(data, preview.colors) : data,
      savedSettings: data,
      refetch,
      // Remembers which settings the colors were tried on. They are compared by identity, so a
      // newly loaded object ends the preview even if its content is the same.
      setPreviewSettings: (colors) => setPreview({ colors, triedOn: data }),
      isPreview: preview !== null,
      revertPreview: () => setPreview(null),
    };
  }, [data, refetch, preview]);

  // Only before sign-in: a running app continues with the settings that it has.
  if (error && !data?.isAuthenticatedVersion)
    return <GlobalError showIcon showReloadButton message={error.message} stack={error.stack} />;
  if (!value || !data) return loading ? <Loader /> : null;
  // Translations get `data` and not the previewed settings, so trying colors doesn't rebuild the
  // translator.
  return (
    <SettingsContext value={value}>
      <TranslationContextProvider settings={data}>{children}</TranslationContextProvider>
    </SettingsContext>
  );
}

function withColors(
  settings: LoadedSettings,
  { primaryColor, secondaryColor, customNeutralPalette }: PreviewSettings,
) {
  const color = { primary: primaryColor, secondary: secondaryColor, neutral: customNeutralPalette };
  // Builds a new object, because `data` must stay unchanged for `savedSettings` and for reverting.
  // The theme is rebuilt from these three colors alone.
  return { ...settings, theme: translateThemeSettings({ theme_settings: { color } }) };
}

const doNothing = () => undefined;

interface PassedSettingsProps {
  settings: LoadedSettings;
  children: ReactNode;
}

/** Provides settings that have already loaded, for a separate React tree. */
export function PassedSettingsProvider({ settings, children }: PassedSettingsProps) {
  const value = useMemo<SettingsContextValue>(
    () => ({
      settings,
      savedSettings: settings,
      refetch: async () => undefined,
      setPreviewSettings: doNothing,
      isPreview: false,
      revertPreview: doNothing,
    }),
    [settings],
  );
  // Has no translation provider. Without one further up in the same tree, `useTranslate` returns
  // its default texts.
  return <SettingsContext value={value}>{children}</SettingsContext>;
}

export const withSettingsAsyncProvider = asWrapper(SettingsProvider);
