import { InjectableType } from './types';

/** What the settings form writes, and what the platform adds for the chat. */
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
  /** Gives the service its first orders, which wait for its script, and tells where that is. */
  prepare: (options: ScriptOptions) => { src?: string; tagId?: string; onLoad?: () => void };
  /** The member has signed out, or the plug-in is off. */
  leave?: () => void;
}

type Order = (...order: unknown[]) => void;

declare global {
  interface Window {
    Intercom?: Order;
    fbq?: Order;
    _fbq?: Order;
    dataLayer?: unknown[];
    Upscope?: Order;
  }
}

export const InjectableTypeMap: Partial<Record<string, Service>> = {
  [InjectableType.intercomChat]: {
    prepare: ({ intercomAppId, email, userHash }) => ({
      src: `https://widget.intercom.io/widget/${intercomAppId}`,
      onLoad: () => tellChat('boot', { app_id: intercomAppId, email, user_hash: userHash }),
    }),
    // The next member on this page must not see the conversation.
    leave: () => tellChat('shutdown'),
  },

  [InjectableType.facebookPixel]: {
    prepare: ({ pixelId }) => {
      if (!pixelId) return {};
      const fbq = queueForPixel();
      fbq('init', pixelId);
      fbq('track', 'PageView');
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
      if (upscopeId) queueForUpscope()('init');
      return { src: `https://code.upscope.io/${upscopeId || 0}.js` };
    },
  },

  [InjectableType.genericUrl]: {
    prepare: ({ url, tagId = '' }) => ({ src: url, tagId }),
  },
};

function tellChat(...order: unknown[]) {
  try {
    window.Intercom?.(...order);
  } catch {
    // The chat's own trouble is none of the app's.
  }
}

/** The tag script only reads what `arguments` is, and no other list. */
const orderTag: Order = function () {
  // biome-ignore lint/complexity/noArguments: see above
  window.dataLayer?.push(arguments);
};

/** Until its script is here, the pixel's orders wait in the form that the script looks for. */
function queueForPixel() {
  if (window.fbq) return window.fbq;
  const queue: unknown[] = [];
  const fbq = Object.assign(
    ((...order) => (fbq.callMethod ? fbq.callMethod(...order) : queue.push(order))) as Order,
    {
      queue,
      loaded: true,
      version: '2.0',
      push: undefined as Order | undefined,
      callMethod: undefined as Order | undefined,
    },
  );
  fbq.push = fbq;
  window._fbq ??= fbq;
  window.fbq = fbq;
  return fbq;
}

function queueForUpscope() {
  if (typeof window.Upscope === 'function') return window.Upscope;
  const q: unknown[] = [];
  window.Upscope = Object.assign(((...order) => void q.push(order)) as Order, { q });
  return window.Upscope;
}
