/*
 * Shares the selection from `useSelection` with the components below the provider; without a
 * provider, they get `FIXED_SELECTION`.
 */
import { createContext, useContext } from 'react';
import { FIXED_SELECTION, type SelectionProviderProps, useSelection } from './useSelection';

const TabContext = createContext(FIXED_SELECTION);

export const useTabContext = () => useContext(TabContext);

export function TabContextProvider({ defaultSelected, children }: SelectionProviderProps) {
  return <TabContext value={useSelection(defaultSelected)}>{children}</TabContext>;
}
