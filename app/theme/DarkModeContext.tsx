import { asWrapper } from 'app/_helpers/asWrapper';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useMedia } from 'app/_helpers/hooks/useMedia';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';

/** Whether dark mode is on, and a setter that takes 1 for dark or 0 for light. */
type DarkMode = readonly [enabled: boolean, setEnabled: (enabled: 0 | 1) => void];

const DarkModeContext = createContext<DarkMode | undefined>(undefined);

export const useDarkMode = () => useContext(DarkModeContext);

function usePrefersDarkMode() {
  return useMedia(['(prefers-color-scheme: dark)'], [true], false);
}

interface DarkModeProviderProps {
  darkModeAvailable: boolean;
  children: ReactNode;
}

/** Uses the member's stored choice, otherwise the system's preference when the app starts. */
export function DarkModeProvider({ darkModeAvailable, children }: DarkModeProviderProps) {
  const [choice, storeChoice] = useLocalStorage<number | null>(LocalStorageKey.darkModeEnabled, null);
  const prefersDark = usePrefersDarkMode();
  const [isEnabled, setEnabled] = useState(() => darkModeAvailable && Boolean(choice ?? prefersDark));
  // Stored for the next page load: `index.html` renders before the settings have loaded.
  const [, storeLastMode] = useLocalStorage(LocalStorageKey.lastPageWasDark, false);
  useEffect(() => storeLastMode(isEnabled), [isEnabled, storeLastMode]);
  const value = useMemo<DarkMode>(
    () => [
      isEnabled,
      (enabled) => {
        setEnabled(Boolean(enabled));
        storeChoice(enabled);
      },
    ],
    [isEnabled, storeChoice],
  );
  return <DarkModeContext value={value}>{children}</DarkModeContext>;
}

function TenantDarkModeProvider({ children }: { children: ReactNode }) {
  const { dark_mode_available } = useAppSettings();
  return <DarkModeProvider darkModeAvailable={Boolean(dark_mode_available)}>{children}</DarkModeProvider>;
}

export const withDarkMode = asWrapper(TenantDarkModeProvider);
