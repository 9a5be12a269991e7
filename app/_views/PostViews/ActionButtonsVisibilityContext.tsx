/*
 * Shares with the components below the provider whether the floating buttons are shown. They set
 * the scroll state through `setVisible`, but read back a value that also requires the split pane
 * to show its details.
 */
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface Visibility {
  /** Whether the floating buttons are shown, because those of the header are scrolled out of view. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const ActionButtonsVisibilityContext = createContext<Visibility | null>(null);

export const useVisibilityContext = () => useContext(ActionButtonsVisibilityContext);

export function ActionButtonsVisibilityContextProvider({ children }: { children: ReactNode }) {
  const { showDetails } = useSplitPaneContext();
  const [isScrolledAway, setVisible] = useState(false);
  // Derived instead of stored, so the scroll state survives while the details are hidden and
  // applies again once they return.
  const visible = isScrolledAway && showDetails;
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return <ActionButtonsVisibilityContext value={value}>{children}</ActionButtonsVisibilityContext>;
}
