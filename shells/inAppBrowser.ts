import type { HybridShell, InAppWindow } from '../app/native/shell';

type EventName = 'exit' | 'loadstop' | 'message';

/**
 * Windows that the app opens. Another browser window stands in for the phone's browser. When a page there would open
 * the app's URL scheme, it calls `window.opener.handleOpenURL(url)` instead.
 */
export function makeInAppBrowser(log: (call: string) => void): HybridShell['inAppBrowser'] {
  return {
    open: (url, target) => {
      log(`${target} ${url}`);
      if (target === '_blank') return openInside(url);
      window.open(url, '_blank');
      return { addEventListener: () => undefined, executeScript: () => undefined, close: () => undefined };
    },
  };
}

/** Shows a page in an iframe above the app. Scripts can only run in pages of the app's own origin. */
function openInside(url: string): InAppWindow {
  const listeners: [name: EventName, listener: (event: { data?: unknown }) => void][] = [];
  const emit = (name: EventName, data?: unknown) => {
    for (const [heard, listener] of listeners) if (heard === name) listener({ data });
  };

  const surface = document.createElement('div');
  surface.style.cssText =
    'position:fixed;inset:2rem 0 0;z-index:9997;display:flex;flex-direction:column;background:white';
  const done = document.createElement('button');
  done.textContent = 'Done';
  done.style.cssText = 'padding:0.75rem;border:none;text-align:left';
  const frame = document.createElement('iframe');
  frame.title = 'In-app browser';
  frame.style.cssText = 'flex:1;border:none';
  frame.src = url;
  surface.append(done, frame);
  document.body.append(surface);

  const close = () => {
    surface.remove();
    emit('exit');
  };
  done.onclick = close;
  frame.onload = () => {
    const page = frame.contentWindow;
    const postMessage = (text: string) => emit('message', JSON.parse(text));
    if (frame.contentDocument)
      Object.assign(page ?? {}, { webkit: { messageHandlers: { inAppBrowser: { postMessage } } } });
    emit('loadstop');
  };
  return {
    addEventListener: (name, listener) => listeners.push([name, listener]),
    executeScript: ({ code }) => {
      const script = frame.contentDocument?.createElement('script');
      if (!script) return;
      script.textContent = code;
      frame.contentDocument?.body.append(script);
    },
    close,
  };
}
