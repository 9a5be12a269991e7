import type { MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';

/**
 * Rejects larger uploads. One that is rejected for another reason, such as an ended session, is read to its end:
 * otherwise the connection would be closed, and the next request on it would fail.
 */
export function limitUpload(maxSize: number): MiddlewareHandler {
  const limit = bodyLimit({ maxSize });
  return (context, next) =>
    limit(context, async () => {
      await next();
      const { body, bodyUsed } = context.req.raw;
      if (!bodyUsed) await body?.pipeTo(new WritableStream());
    });
}
