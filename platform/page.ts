/*
 * Wraps a title and a piece of content in a complete HTML document, with its styles inline so that
 * no stylesheet has to be loaded.
 */
import { html } from 'hono/html';

type Content = ReturnType<typeof html>;

/** A plain HTML page for anything that isn't part of the client. */
export function page(title: string, content: Content) {
  // The `html` tag escapes plain strings such as the title, but inserts its own results unchanged,
  // so markup in `content` must come from `html` too.
  return html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        :root { color-scheme: light dark; font: 1rem/1.5 system-ui, sans-serif; }
        body { max-width: 24rem; margin: 15vh auto 2rem; padding: 0 1rem; }
        input, button { box-sizing: border-box; width: 100%; height: 2.5rem; margin: 0.25rem 0 1rem; font: inherit; }
        article { padding: 0.5rem 0; border-top: 1px solid gray; overflow-wrap: anywhere; white-space: pre-line; }
        [role='alert'] { color: #c62828; }
      </style>
      <h1>${title}</h1>
      ${content}
    </html>`;
}
