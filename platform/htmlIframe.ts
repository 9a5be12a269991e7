import type { Hono } from 'hono';

/**
 * Serves the sandboxed page that shows a rich text with its own scripts. The app posts the text to it and sizes the
 * iframe.
 */
export function serveHtmlIframe(app: Hono) {
  app.get('/:appId/views/iframe/:frameId', (context) =>
    context.html(PAGE, 200, {
      // The sandbox gives the page an opaque origin, so scripts in a text reach neither the app nor its session.
      'Content-Security-Policy':
        'sandbox allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox',
    }),
  );
}

const PAGE = `<!doctype html>
<meta charset="utf-8">
<title>HTML content</title>
<style>
  body { margin: 0; font-family: sans-serif; }
  htmlcode { display: flow-root; }
</style>
<body>
<script>
  const id = location.pathname.split('/').at(-1);
  const tell = (message) => parent.postMessage({ id, ...message }, '*');
  const tellSize = () => tell({
    action: 'size',
    width: document.documentElement.scrollWidth,
    height: Math.ceil(document.body.getBoundingClientRect().height),
  });
  addEventListener('message', ({ source, data }) => {
    if (source !== parent || data?.id !== id) return;
    document.body.replaceChildren(document.createRange().createContextualFragment(data.content));
    new ResizeObserver(tellSize).observe(document.body);
  });
  tell({ action: 'ready' });
</script>
`;
