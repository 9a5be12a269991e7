import { afterPaint } from 'app/_helpers/afterPaint';

export const getCommentElementId = (id: number | null) => `comment-${id}`;

/** Moves the focus to a comment after its editor, which had the focus, has unmounted. */
export function focusComment(id: number) {
  afterPaint(() => {
    if (document.activeElement !== document.body) return;
    document.getElementById(getCommentElementId(id))?.focus({ preventScroll: true });
  });
}
