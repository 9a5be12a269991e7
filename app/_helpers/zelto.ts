import type { InAppWindow } from 'app/native/shell';
import type { AppSettings } from 'app/types/appSettings';

/** How external scripts store a post, a room or a member. */
interface LegacyRecord {
  get: (field: string) => unknown;
}

interface LegacyRecords {
  get: (id: string) => LegacyRecord | undefined;
}

/** The global object for legacy code and external scripts. Only this module creates it. */
export interface Zelto {
  appSettings?: AppSettings | null;
  getCookie?: (name: string) => string | false;
  ssoWindowRef?: InAppWindow;
  appRouter?: {
    navigate?: (url: string, options?: { trigger?: boolean }) => void;
    getParameterByName?: (name: string) => string | null;
    /** The room of the legacy post list; 0 for the home feed. */
    currentLoop?: number | string;
  };
  /** The post list of an external script. */
  postListView?: { onAllFolders?: boolean; showUpdateNotice: (count: number) => void };
  /** The post that an external script shows. */
  postView?: { model?: LegacyRecord };
  loops?: LegacyRecords;
  profiles?: LegacyRecords;
  /** The store of the legacy screens, once one of them has opened. */
  store?: object;
  /** The timer that closes the toast of the legacy screens. */
  errorTimeout?: number;
  ___?: { t: (id: string, options?: Record<string, unknown>) => string };
}

declare global {
  interface Window {
    ZELTO?: Zelto;
    /** The same object under its oldest name, once a legacy screen has opened. */
    zelto?: Zelto;
  }
}

export function zelto(): Zelto {
  window.ZELTO ??= {};
  return window.ZELTO;
}

/** The tenant's settings as last loaded. Empty before that. */
export function publishedAppSettings(): AppSettings {
  return zelto().appSettings ?? {};
}
