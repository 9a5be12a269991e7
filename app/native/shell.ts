/**
 * What the phone's hybrid shell puts into the page before the app starts. A plug-in can be missing from an older
 * build of the shell, so every one of them is optional.
 */
export interface HybridShell {
  buildInfo?: { packageId: string; version: string };
  splashScreen?: { show: () => void; hide: () => void };
  statusBar?: {
    setBackgroundColor: (hexColor: string) => void;
    styleLightContent: () => void;
    styleDefault: () => void;
    overlaysWebView: (overlays: boolean) => void;
  };
  inAppBrowser?: { open: (url: string, target: '_blank' | '_system', options?: string) => InAppWindow };
}

export interface InAppWindow {
  addEventListener: (
    type: 'exit' | 'loadstop' | 'message',
    listener: (event: { data?: unknown }) => void,
  ) => void;
  executeScript: (script: { code: string }) => void;
  close: () => void;
}

/** The desktop shell hears named messages. */
export interface DesktopShell {
  send: (name: 'download-btn' | 'refresh-app', payload: { params: object }) => void;
}

declare global {
  interface Window {
    hybridShell?: HybridShell;
    desktopShell?: DesktopShell;
  }
}
