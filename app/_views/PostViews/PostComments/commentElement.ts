import { afterPaint } from 'app/_helpers/afterPaint';

export const getCommentElementId = (id: number | null) => `comment-${id}`;

/** Who is done with writing goes on at the comment; what had the focus is gone by then. */
export function focusComment(id: number) {
  afterPaint(() => {
    if (document.activeElement !== document.body) return;
    document.getElementById(getCommentElementId(id))?.focus({ preventScroll: true });
  });
}
