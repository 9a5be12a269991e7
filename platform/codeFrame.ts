import type { Hono } from 'hono';

/** The page that shows a text with code of its own. The app sends it the text and sizes its frame. */
export function serveCodeFrame(app: Hono) {
  app.get('/:appId/views/iframe/:frameId', (context) =>
    context.html(PAGE, 200, {
      // Without an origin of its own, the code of a text reaches neither the app nor its session.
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
