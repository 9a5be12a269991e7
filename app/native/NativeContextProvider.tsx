/*
 * Sets the phone's status bar from the theme's primary colour, adjusts it on each `resume` event,
 * and renders its children without a wrapping element.
 */
import { useTheme } from 'app/theme/useTheme';
import { type ReactNode, useEffect } from 'react';
import { isNative } from './isNative';
import { adjustStatusBarOverlay, updateNativeStatusBar } from './statusBar';
import { useInitializeNative } from './useInitializeNative';
import { useShellEvent } from './useShellEvent';

/** Connects the app to the phone's shell while it runs. */
export function NativeContextProvider({ children }: { children: ReactNode }) {
  const { primary } = useTheme().color;
  useEffect(() => updateNativeStatusBar({ color: primary }), [primary]);
  useShellEvent('resume', adjustStatusBarOverlay);
  return (
    <>
      {isNative() && <ShellListeners />}
      {children}
    </>
  );
}

/**
 * A component of its own, because a hook can't be called conditionally, but a component can be
 * rendered conditionally.
 */
function ShellListeners() {
  useInitializeNative();
  return null;
}
