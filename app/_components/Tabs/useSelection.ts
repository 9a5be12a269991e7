import { type ReactNode, useMemo, useState } from 'react';

/** The state that a bar of tabs or toggles shares with its panels. */
export interface Selection {
  /** Starts at 0. Undefined for none. */
  selectedIndex?: number;
  setSelectedIndex: (index: number) => void;
}

export interface SelectionProviderProps {
  /** The initial item. Also selected again when this changes. */
  defaultSelected?: number;
  children: ReactNode;
}

/** For a bar without a provider: the first item is always selected. */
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
