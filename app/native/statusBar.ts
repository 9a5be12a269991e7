import { interpretColor } from 'app/_helpers/interpretColor';
import './shell';

/** Colors the phone's status bar and picks a readable text color. */
export function updateNativeStatusBar({ color }: { color: string }) {
  const statusBar = window.hybridShell?.statusBar;
  if (!statusBar) return;
  try {
    const { contrast, hexString } = interpretColor(color);
    if (contrast === '#ffffff') statusBar.styleLightContent();
    else statusBar.styleDefault();
    statusBar.setBackgroundColor(hexString);
  } catch {
    // An administrator's color may use CSS syntax that the native plug-in can't parse. The status bar then keeps its
    // color.
  }
}

/** Restores the page's layout under the status bar, which other native views reset. */
export function adjustStatusBarOverlay() {
  const statusBar = window.hybridShell?.statusBar;
  statusBar?.overlaysWebView(true);
  statusBar?.overlaysWebView(false);
}
