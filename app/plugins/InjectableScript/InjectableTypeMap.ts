import type { Order } from './serviceQueues';
import { InjectableType } from './types';

/** What the settings form saves, plus what the server adds for the chat. */
export interface ScriptOptions {
  type?: string;
  intercomAppId?: string;
  pixelId?: string;
  siteId?: string;
  upscopeId?: string;
  url?: string;
  tagId?: string;
  email?: string;
  userHash?: string;
}

interface Service {
  /** Queues the first calls to the service until its script has loaded, and returns the script's URL. */
  prepare: (options: ScriptOptions) => { src?: string; tagId?: string; onLoad?: () => void };
  /** Called when the member signs out or the plug-in is switched off. */
  leave?: () => void;
}

export const InjectableTypeMap: Partial<Record<string, Service>> = {
  [InjectableType.intercomChat]: {
    prepare: ({ intercomAppId, email, userHash }) => ({
      src: `https://widget.intercom.io/widget/${intercomAppId}`,
      onLoad: () => callChat('boot', { app_id: intercomAppId, email, user_hash: userHash }),
    }),
    // The next member on this device must not see the conversation.
    leave: () => callChat('shutdown'),
  },

  [InjectableType.facebookPixel]: {
    prepare: ({ pixelId }) => {
      if (!pixelId) return {};
      window.fbq?.('init', pixelId);
      window.fbq?.('track', 'PageView');
      return { src: 'https://connect.facebook.net/en_US/fbevents.js' };
    },
  },

  [InjectableType.googlePixel]: {
    prepare: ({ pixelId }) => {
      window.dataLayer ??= [];
      if (pixelId) {
        orderTag('js', new Date());
        orderTag('config', pixelId);
      }
      return { src: `https://www.googletagmanager.com/gtag/js?id=${pixelId || 0}` };
    },
  },

  [InjectableType.adTaxi]: {
    prepare: ({ siteId }) => ({ src: `//s.btstatic.com/tag.js#site=${siteId || 0}` }),
  },

  [InjectableType.upscope]: {
    prepare: ({ upscopeId }) => {
      if (upscopeId) window.Upscope?.('init');
      return { src: `https://code.upscope.io/${upscopeId || 0}.js` };
    },
  },

  [InjectableType.genericUrl]: {
    prepare: ({ url, tagId = '' }) => ({ src: url, tagId }),
  },
};

function callChat(...order: unknown[]) {
  try {
    window.Intercom?.(...order);
  } catch {
    // An error in the chat's script must not affect the app.
  }
}

/** The tag script only accepts an `arguments` object, not an array. */
const orderTag: Order = function () {
  // biome-ignore lint/complexity/noArguments: see above
  window.dataLayer?.push(arguments);
};
