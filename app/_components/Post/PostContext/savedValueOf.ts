import type { PreFilledPost } from './types';

/** What a saved or pre-filled post has in one of its form's fields; null when it has nothing there. */
export function savedValueOf(post: PreFilledPost | null | undefined, fieldName: string): unknown {
  return savedEntryOf(post, fieldName)?.value ?? null;
}

/** The entry itself, which can be there without a value. */
export function savedEntryOf(post: PreFilledPost | null | undefined, fieldName: string) {
  const form = (post?.content?.form ?? {}) as Record<string, { value?: unknown } | undefined>;
  return form[fieldName];
}
