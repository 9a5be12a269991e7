/*
 * What the shells around the web content offer. The phone's shell puts `hybridShell` into the page before the app
 * starts, the desktop's `desktopShell`; an ordinary browser has neither. A plug-in can be missing from an older build
 * of the phone's shell, so every one of them is optional.
 *
 * The phone's shell also fires events:
 * - on the document: "deviceready" (once, when all of this is there), "resume", "backbutton", "offline", "online"
 *   and "logout";
 * - on the window: "native.keyboardshow".
 *
 * It calls `window.handleOpenURL(url)` when the phone opens an address of the app's own scheme, which is the package
 * id without its dots: `comtaluvrenall://?session_key=…`.
 */
export interface HybridShell {
  buildInfo?: { packageId: string; version: string; isDebug?: boolean };
  device?: { uuid: string; platform: 'Android' | 'iOS' | 'Windows'; version: string; model: string };
  splashScreen?: { show: () => void; hide: () => void };
  statusBar?: {
    setBackgroundColor: (hexColor: string) => void;
    styleLightContent: () => void;
    styleDefault: () => void;
    overlaysWebView: (overlays: boolean) => void;
  };
  inAppBrowser?: {
    /** "_blank" is a window inside the app, "_system" the phone's own browser, which the app can't see into. */
    open: (url: string, target: '_blank' | '_system', options?: string) => InAppWindow;
  };
  /** Each resolves with at least one file and rejects when the member cancels. */
  mediaCapture?: { captureImage: () => Promise<MediaFile[]>; captureVideo: () => Promise<MediaFile[]> };
  fileTransfer?: {
    /** Sends one file of the device as a form, whole; resolves with the text of the answer. */
    upload: (source: string, target: string, options: TransferOptions) => Promise<string>;
  };
  fileSystem?: {
    request: (type: 'persistent' | 'temporary', size: number) => Promise<{ root: ShellFolder }>;
  };
  fileOpener?: { open: (location: string, mimeType: string) => Promise<void> };
  push?: { init: (options: PushOptions) => PushHandle };
  contentUpdate?: {
    /** The newer web content that the update service has, if any. */
    checkForUpdate: () => Promise<ContentPackage | null>;
    getCurrentPackage: () => Promise<ContentPackage | null>;
    /** Resolves when the member has declined or nothing came of it; an installed update starts the app anew. */
    sync: (options: { updateDialog: boolean; installMode: 'immediate' }) => Promise<void>;
  };
}

/**
 * A window inside the app. A script that runs in its page hands text over with
 * `webkit.messageHandlers.inAppBrowser.postMessage(text)`; it arrives parsed as the `data` of a "message" event.
 */
export interface InAppWindow {
  addEventListener: (
    type: 'exit' | 'loadstop' | 'message',
    listener: (event: { data?: unknown }) => void,
  ) => void;
  executeScript: (script: { code: string }) => void;
  close: () => void;
}

/** A photo or video that the phone has taken: it lies on the device, so the page holds none of its content. */
export interface MediaFile {
  name: string;
  type: string;
  size: number;
  fullPath: string;
}

export interface TransferOptions {
  httpMethod: 'POST';
  fileKey: string;
  fileName: string;
  mimeType: string;
  chunkedMode: boolean;
  headers: Record<string, string>;
  onProgress?: (progress: { loaded: number; total: number }) => void;
}

interface ShellFolder {
  /** Makes the file where there is none. */
  getFile: (name: string) => Promise<ShellFile>;
}

export interface ShellFile {
  localURL: string;
  nativeURL: string;
  /** Afterwards the file holds exactly this. */
  write: (content: Blob) => Promise<void>;
}

export interface PushOptions {
  android?: { senderID: string; icon: string };
  ios?: { alert: 'true'; badge: 'true'; sound: 'true' };
  windows?: object;
}

export interface PushHandle {
  on: ((event: 'registration', listener: (registration: { registrationId: string }) => void) => void) &
    ((event: 'notification', listener: (notice: PushNotificationData) => void) => void) &
    ((event: 'error', listener: (error: Error) => void) => void);
  setApplicationIconBadgeNumber: (count: number) => Promise<void>;
}

/** A push notice. Chat notices name their sender in `additionalData`; others have a title. */
export interface PushNotificationData {
  title?: string;
  message?: string;
  count?: number | string;
  'gcm.message_id'?: string;
  gcm?: { message_id?: string };
  additionalData: {
    /** The notice arrived while the app was in front. */
    foreground?: boolean;
    /** The path in the app that the notice is about. */
    content_url?: string;
    /** Notices for older releases of the app have their target here, with the unread count in its query. */
    id?: string;
    from_user_id?: string;
    from_user_name?: string;
    from_user_avatar_src?: string;
    message?: string;
  };
}

interface ContentPackage {
  appVersion: string;
  label: string;
}

interface DesktopMessages {
  'download-btn': { url: string };
  'refresh-app': { params: object };
}

/** The desktop shell hears named messages. */
export interface DesktopShell {
  send: <Name extends keyof DesktopMessages>(name: Name, payload: DesktopMessages[Name]) => void;
}

declare global {
  interface Window {
    hybridShell?: HybridShell;
    desktopShell?: DesktopShell;
    handleOpenURL?: (url: string) => void;
  }
}
