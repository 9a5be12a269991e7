/*
 * The APIs of the apps that embed the web content. The phone app adds `hybridShell` to the page before the client
 * starts, the desktop app adds `desktopShell`, and a browser has neither. Plug-ins can be missing in older builds of
 * the phone app, so each is optional.
 * The phone app also fires events:
 * - on the document: "deviceready" (once, when all of this is available), "resume", "backbutton", "offline", "online"
 * and "logout";
 * - on the window: "native.keyboardshow".
 * It calls `window.handleOpenURL(url)` when the phone opens a URL with the app's own scheme, which is the package id
 * without its dots: `comtaluvrenall://?session_key=…`.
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
    /** "_blank" opens a window inside the app, "_system" the phone's browser, which the app can't access. */
    open: (url: string, target: '_blank' | '_system', options?: string) => InAppWindow;
  };
  /** Each resolves with at least one file, and rejects if the member cancels. */
  mediaCapture?: { captureImage: () => Promise<MediaFile[]>; captureVideo: () => Promise<MediaFile[]> };
  fileTransfer?: {
    /** Uploads a file from the device as multipart form data. Resolves with the response's text. */
    upload: (source: string, target: string, options: TransferOptions) => Promise<string>;
  };
  fileSystem?: {
    request: (type: 'persistent' | 'temporary', size: number) => Promise<{ root: ShellFolder }>;
  };
  fileOpener?: { open: (location: string, mimeType: string) => Promise<void> };
  push?: { init: (options: PushOptions) => PushHandle };
  contentUpdate?: {
    /** The newer web content that the update service offers, if any. */
    checkForUpdate: () => Promise<ContentPackage | null>;
    getCurrentPackage: () => Promise<ContentPackage | null>;
    /** Resolves if the member declines or there is no update. An installed update restarts the app. */
    sync: (options: { updateDialog: boolean; installMode: 'immediate' }) => Promise<void>;
  };
}

/**
 * A window inside the app. Scripts on its page send text with
 * `webkit.messageHandlers.inAppBrowser.postMessage(text)`, which arrives parsed as the `data` of a "message" event.
 */
export interface InAppWindow {
  addEventListener: (
    type: 'exit' | 'loadstop' | 'message',
    listener: (event: { data?: unknown }) => void,
  ) => void;
  executeScript: (script: { code: string }) => void;
  close: () => void;
}

/** A photo or video taken with the phone. It is stored on the device, so the page doesn't have its content. */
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
  /** Creates the file if it doesn't exist. */
  getFile: (name: string) => Promise<ShellFile>;
}

export interface ShellFile {
  localURL: string;
  nativeURL: string;
  /** Replaces the file's content. */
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

/** A push notification. Chat notifications have their sender in `additionalData`, others a title. */
export interface PushNotificationData {
  title?: string;
  message?: string;
  count?: number | string;
  'gcm.message_id'?: string;
  gcm?: { message_id?: string };
  additionalData: {
    /** Whether the app was open when the notification arrived. */
    foreground?: boolean;
    /** The path in the app that the notification links to. */
    content_url?: string;
    /** Used instead by notifications for older releases of the app, with the unread count in the query string. */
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

/** The desktop app receives named messages. */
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
