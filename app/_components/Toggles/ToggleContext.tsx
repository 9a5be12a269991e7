/*
 * Lets a toggle bar and its panels share one selection through React context; without a provider,
 * readers of the context get FIXED_SELECTION.
 */
import {
  FIXED_SELECTION,
  type SelectionProviderProps,
  useSelection,
} from 'app/_components/Tabs/useSelection';
import { createContext, useContext } from 'react';

const ToggleContext = createContext(FIXED_SELECTION);

export const useToggleContext = () => useContext(ToggleContext);

export function ToggleContextProvider({ defaultSelected, children }: SelectionProviderProps) {
  return <ToggleContext value={useSelection(defaultSelected)}>{children}</ToggleContext>;
}
