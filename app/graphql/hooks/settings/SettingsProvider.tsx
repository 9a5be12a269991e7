import { GlobalError } from 'app/_components/elements/Error/GlobalError';
import { Loader } from 'app/_components/elements/NewLoader';
import { asWrapper } from 'app/_helpers/asWrapper';
import { translateThemeSettings } from 'app/theme/utils';
import { type ReactNode, useMemo, useState } from 'react';
import type { LoadedSettings } from './loadedSettings';
import { type PreviewSettings, SettingsContext, type SettingsContextValue } from './SettingsContext';
import { TranslationContextProvider } from './TranslationContext';
import { useLoadSettings } from './useLoadSettings';

/** Loads the tenant's settings before anything else shows, and hands them to every component below. */
export function SettingsProvider({ children }: { children: ReactNode }) {
  const { loading, error, data, refetch } = useLoadSettings();
  // A preview belongs to the settings that it was tried on; those of a newer load show as they are.
  const [preview, setPreview] = useState<{ colors: PreviewSettings; triedOn: LoadedSettings | null } | null>(
    null,
  );

  const value = useMemo<SettingsContextValue | null>(() => {
    if (!data) return null;
    return {
      settings: preview?.triedOn === data ? withColors(data, preview.colors) : data,
      refetch,
      setPreviewSettings: (colors) => setPreview({ colors, triedOn: data }),
      isPreview: preview !== null,
      revertPreview: () => setPreview(null),
    };
  }, [data, refetch, preview]);

  // What runs already goes on with the settings that it has.
  if (error && !data?.isAuthenticatedVersion)
    return <GlobalError showIcon showReloadButton message={error.message} stack={error.stack} />;
  if (!value || !data) return loading ? <Loader /> : null;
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
  return { ...settings, theme: translateThemeSettings({ theme_settings: { color } }) };
}

const doNothing = () => undefined;

interface PassedSettingsProps {
  settings: LoadedSettings;
  children: ReactNode;
}

/** Provides settings that are there already, for content drawn in a tree of its own. */
export function PassedSettingsProvider({ settings, children }: PassedSettingsProps) {
  const value = useMemo<SettingsContextValue>(
    () => ({
      settings,
      refetch: async () => undefined,
      setPreviewSettings: doNothing,
      isPreview: false,
      revertPreview: doNothing,
    }),
    [settings],
  );
  return <SettingsContext value={value}>{children}</SettingsContext>;
}

export const withSettingsAsyncProvider = asWrapper(SettingsProvider);
