/**
 * Covers the page with a single shared element, so showing it twice adds no second screen.
 */
const screen = document.createElement('div');
screen.textContent = 'Splash screen';
screen.style.cssText =
  'position:fixed;inset:0;z-index:9998;display:grid;place-items:center;background:#21233e;color:white;font:600 1rem sans-serif';

export const splashScreen = {
  show: () => document.documentElement.append(screen),
  hide: () => screen.remove(),
};
