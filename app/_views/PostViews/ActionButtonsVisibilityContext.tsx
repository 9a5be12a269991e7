import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface Visibility {
  /** The header's buttons are out of sight, so the floating ones stand in. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const ActionButtonsVisibilityContext = createContext<Visibility | null>(null);

export const useVisibilityContext = () => useContext(ActionButtonsVisibilityContext);

export function ActionButtonsVisibilityContextProvider({ children }: { children: ReactNode }) {
  const { showDetails } = useSplitPaneContext();
  const [isScrolledAway, setVisible] = useState(false);
  const visible = isScrolledAway && showDetails;
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return <ActionButtonsVisibilityContext value={value}>{children}</ActionButtonsVisibilityContext>;
}
