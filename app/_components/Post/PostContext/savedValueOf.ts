import type { PreFilledPost } from './types';

/** The value of a form field in a saved or pre-filled post, or null. */
export function savedValueOf(post: PreFilledPost | null | undefined, fieldName: string): unknown {
  return savedEntryOf(post, fieldName)?.value ?? null;
}

/** The field's entry in the post. It can exist without a value. */
export function savedEntryOf(post: PreFilledPost | null | undefined, fieldName: string) {
  const form = (post?.content?.form ?? {}) as Record<string, { value?: unknown } | undefined>;
  return form[fieldName];
}
