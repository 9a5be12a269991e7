import { type ReactNode, useMemo, useState } from 'react';

/** What a bar of tabs or toggles and the panels below it share. */
export interface Selection {
  /** Counted from 0 in the order of the bar; none while nothing is selected. */
  selectedIndex?: number;
  setSelectedIndex: (index: number) => void;
}

export interface SelectionProviderProps {
  /** Selects this item at first, and again whenever it changes. */
  defaultSelected?: number;
  children: ReactNode;
}

/** For a bar without a provider: the first item is selected and stays so. */
export const FIXED_SELECTION: Selection = { selectedIndex: 0, setSelectedIndex: () => undefined };

export function useSelection(defaultSelected?: number): Selection {
  const [selectedIndex, setSelectedIndex] = useState(defaultSelected);
  const [followed, setFollowed] = useState(defaultSelected);
  if (followed !== defaultSelected) {
    setFollowed(defaultSelected);
    setSelectedIndex(defaultSelected);
  }
  return useMemo(() => ({ selectedIndex, setSelectedIndex }), [selectedIndex]);
}
