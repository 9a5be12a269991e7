/*
 * Holds whether the app shell is in view or edit mode, starting in view mode. The mode is plain
 * component state, so a reload returns to view mode.
 */
import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

export enum ModeType {
  view = 'view',
  edit = 'edit',
}

interface EditTheme {
  mode: ModeType;
  toggleMode: () => void;
}

const EditThemeContext = createContext<EditTheme | undefined>(undefined);

/** Whether the support account is selecting elements to hide or restyle. Null outside the app shell. */
export const useEditThemeContext = () => useContext(EditThemeContext);

export function EditThemeContextProvider({ children }: { children: ReactNode }) {
  const [mode, setMode] = useState(ModeType.view);
  // Derives the next mode from the current state, so the function keeps its identity and two calls
  // in a row cancel out.
  const toggleMode = useCallback(
    () => setMode((current) => (current === ModeType.view ? ModeType.edit : ModeType.view)),
    [],
  );
  const value = useMemo(() => ({ mode, toggleMode }), [mode, toggleMode]);
  return <EditThemeContext value={value}>{children}</EditThemeContext>;
}
