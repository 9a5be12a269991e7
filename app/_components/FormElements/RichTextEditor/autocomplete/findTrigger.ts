/*
 * Looks back from the caret, within its text node, for a trigger and the text typed after it, and
 * returns them with the range that they cover.
 */
import type { Collection } from './Suggestion';

export interface TriggerMatch {
  collection: Collection;
  /** The text after the trigger. */
  typed: string;
  /** From the trigger to the caret. */
  range: Range;
}

/** Finds a trigger before the caret that starts a word. */
export function findTrigger(collections: readonly Collection[], caret: Range | null): TriggerMatch | null {
  const node = caret?.startContainer;
  if (!caret?.collapsed || !(node instanceof Text) || node.parentElement?.closest('pre, code, a'))
    return null;
  const before = node.data.slice(0, caret.startOffset);
  for (const collection of collections) {
    const { trigger, minLength = 0, isWhole = false, allowSpaces = false } = collection;
    const start = before.lastIndexOf(trigger);
    if (start < 0) continue;
    const typed = before.slice(start + trigger.length);
    const isWord = isWhole ? typed === '' : typed.length >= minLength && (allowSpaces || !/\s/.test(typed));
    // In `me@home` the `@` follows a letter, so the next collection is tried.
    if (!isWord || !startsWord(node, start)) continue;
    const range = document.createRange();
    range.setStart(node, start);
    range.setEnd(node, caret.startOffset);
    return { collection, typed, range };
  }
  return null;
}

/**
 * At the start of a node, the block's earlier text decides: in `<b>a</b>@` the `@` doesn't start a
 * word.
 */
function startsWord(node: Text, at: number) {
  if (at > 0) return /\s/.test(node.data[at - 1] ?? '');
  const block = node.parentElement?.closest('p, div, li, td, th, blockquote, h1, h2, h3, h4, h5, h6');
  if (!block) return true;
  const before = document.createRange();
  before.setStart(block, 0);
  before.setEnd(node, 0);
  return /(^|\s)$/.test(before.toString());
}
