/*
 * Draws the store badges as SVG from one template and serves each at its own path.
 */
import type { Hono } from 'hono';

const badge = (store: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 120"><rect width="400" height="120" rx="16" fill="#111"/>
<path d="M60 30v42m-18-16 18 18 18-18M38 92h44" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round"/>
<text x="116" y="76" fill="#fff" font-family="sans-serif" font-size="46">${store}</text></svg>`;

/** Serves the app store badges of the vendor's server. */
export function storeBadgeRoutes(app: Hono) {
  for (const [file, store] of [
    ['app_store.svg', 'App Store'],
    ['play_store.png', 'Play Store'],
  ] as const) {
    // Both badges are sent as SVG, even the one whose name ends in `.png`: the content type tells
    // the browser how to read it.
    app.get(`/utils/images/store_badge/v1/${file}`, (context) =>
      context.body(badge(store), 200, { 'Content-Type': 'image/svg+xml' }),
    );
  }
}
