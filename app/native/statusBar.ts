import { interpretColor } from 'app/_helpers/interpretColor';
import './shell';

/** Gives the phone's status bar a colour, with text that can be read on it. */
export function updateNativeStatusBar({ color }: { color: string }) {
  const statusBar = window.hybridShell?.statusBar;
  if (!statusBar) return;
  try {
    const { contrast, hexString } = interpretColor(color);
    if (contrast === '#ffffff') statusBar.styleLightContent();
    else statusBar.styleDefault();
    statusBar.setBackgroundColor(hexString);
  } catch {
    // An administrator's own style can be a colour that only browsers read; the bar then stays as it is.
  }
}

/** Has the shell lay the page out under the status bar again, which other screens of the phone disturb. */
export function adjustStatusBarOverlay() {
  const statusBar = window.hybridShell?.statusBar;
  statusBar?.overlaysWebView(true);
  statusBar?.overlaysWebView(false);
}
