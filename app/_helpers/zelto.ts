import type { InAppWindow } from 'app/native/shell';
import type { AppSettings } from 'app/types/appSettings';

/** What an outside script keeps of a post, a room or a member. */
interface OlderRecord {
  get: (field: string) => unknown;
}

interface OlderRecords {
  get: (id: string) => OlderRecord | undefined;
}

/** The global object that older code and outside scripts read; this module alone makes it. */
export interface Zelto {
  appSettings?: AppSettings | null;
  getCookie?: (name: string) => string | false;
  ssoWindowRef?: InAppWindow;
  appRouter?: {
    navigate?: (url: string, options?: { trigger?: boolean }) => void;
    getParameterByName?: (name: string) => string | null;
    /** The room that an older list of posts shows; 0 for the home feed. */
    currentLoop?: number | string;
  };
  /** The list of posts of an outside script. */
  postListView?: { onAllFolders?: boolean; showUpdateNotice: (count: number) => void };
  /** The post that an outside script shows. */
  postView?: { model?: OlderRecord };
  loops?: OlderRecords;
  profiles?: OlderRecords;
  /** The store of the older screens, once one of them has opened. */
  store?: object;
  /** The timer that takes the older screens' banner away. */
  errorTimeout?: number;
  ___?: { t: (id: string, options?: Record<string, unknown>) => string };
}

declare global {
  interface Window {
    ZELTO?: Zelto;
    /** The same for the oldest code, once an older screen has opened. */
    zelto?: Zelto;
  }
}

export function zelto(): Zelto {
  window.ZELTO ??= {};
  return window.ZELTO;
}

/** The tenant's settings as last loaded; nothing of them is known before the first load. */
export function publishedAppSettings(): AppSettings {
  return zelto().appSettings ?? {};
}
