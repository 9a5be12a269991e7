import { useTheme } from 'app/theme/useTheme';
import { type ReactNode, useEffect } from 'react';
import { capturePhoto, captureVideo } from './camera';
import { isNative } from './isNative';
import { NativeContext } from './NativeContext';
import { adjustStatusBarOverlay, updateNativeStatusBar } from './statusBar';
import { useInitializeNative } from './useInitializeNative';
import { useShellEvent } from './useShellEvent';

const operations = { updateNativeStatusBar, adjustStatusBarOverlay, capturePhoto, captureVideo };

/** Follows the phone's shell for the whole run of the app and hands its operations to the screens. */
export function NativeContextProvider({ children }: { children: ReactNode }) {
  const { primary } = useTheme().color;
  useEffect(() => updateNativeStatusBar({ color: primary }), [primary]);
  useShellEvent('resume', adjustStatusBarOverlay);
  return (
    <NativeContext value={operations}>
      {isNative() && <ShellListeners />}
      {children}
    </NativeContext>
  );
}

function ShellListeners() {
  useInitializeNative();
  return null;
}
