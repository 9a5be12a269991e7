/*
 * Builds a collapsible panel and returns the functions that fill it. Shells report the app's calls
 * through log, and the phone's status bar paints the summary through colour. Controls appear only
 * after offerPhone, which connects buttons to the functions of the given phone; a shell that
 * doesn't call it has just the list of calls.
 */
import type { PhoneStandIn } from './phone';

const CALLS_SHOWN = 6;

/** A small button in the corner with controls for developers to trigger shell events. */
export function showPanel(title: string) {
  const panel = document.createElement('details');
  panel.style.cssText =
    'position:fixed;left:0.5rem;bottom:0.5rem;z-index:9999;max-width:16rem;padding:0.25rem 0.5rem;border-radius:0.375rem;background:#21233e;color:white;font:0.75rem sans-serif';
  const summary = document.createElement('summary');
  summary.textContent = title;
  summary.style.cursor = 'pointer';
  const controls = document.createElement('div');
  controls.style.cssText = 'display:flex;flex-wrap:wrap;gap:0.25rem;margin:0.5rem 0';
  const calls = document.createElement('ol');
  calls.style.cssText = 'margin:0;padding:0;list-style:none;overflow-wrap:anywhere';
  panel.append(summary, controls, calls);
  // The root element exists even before the body is parsed, and the panel survives when the body's
  // content is replaced.
  document.documentElement.append(panel);

  const offer = (label: string, act: () => void) => {
    const button = document.createElement('button');
    button.textContent = label;
    button.onclick = act;
    controls.append(button);
  };
  const ask = (label: string, value: string) => {
    const input = document.createElement('input');
    Object.assign(input, { ariaLabel: label, placeholder: label, value });
    input.style.width = '100%';
    controls.append(input);
    return input;
  };

  return {
    log: (call: string) => {
      const line = document.createElement('li');
      line.textContent = call;
      calls.append(line);
      // Lines arrive one at a time, so removing the oldest is enough to keep at most six.
      if (calls.childElementCount > CALLS_SHOWN) calls.firstElementChild?.remove();
    },
    /** Shows the phone's status bar as far as a browser can. */
    colour: (background: string, text: string) => {
      // The summary is the part that stays visible while the panel is closed.
      Object.assign(summary.style, { background, color: text });
    },
    offerPhone: (phone: PhoneStandIn) => {
      offer('Back', phone.pressBack);
      offer('Offline', phone.goOffline);
      offer('Online', phone.goOnline);
      offer('Resume', phone.resume);
      const path = ask('Path of the notice', '/posts/1');
      // Returns a click handler, so the path is read at the click and includes what was typed
      // until then.
      const notice = (foreground: boolean) => () =>
        phone.pushNotice({
          title: 'A notice',
          message: 'Sent from the panel',
          count: 3,
          additionalData: { foreground, content_url: path.value },
        });
      offer('Notice in front', notice(true));
      offer('Open notice', notice(false));
      // Starts empty, and is likewise read only when the button is clicked.
      const url = ask('Address for the app', '');
      offer('Open URL', () => phone.openURL(url.value));
    },
  };
}
