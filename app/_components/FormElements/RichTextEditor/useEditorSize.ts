/*
 * Picks a toolbar size from the width of the closest `.rich-text-editor-wrapper` around the text,
 * first at mount and then, debounced, as that element resizes. Without such an ancestor the result
 * stays null.
 */
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLayoutEffect, useState } from 'react';

const SMALL_WIDTH = 560;
const WIDTH_DELAY = 200;

/** Which toolbar fits the editor's width. Null until it has been measured. */
export function useEditorSize(text: HTMLElement) {
  const [size, setSize] = useState<'small' | 'large' | null>(null);
  const follow = useDebounce(
    (width: number) => setSize(width < SMALL_WIDTH ? 'small' : 'large'),
    WIDTH_DELAY,
  );

  useLayoutEffect(() => {
    const element = text.closest('.rich-text-editor-wrapper');
    if (!element) return;
    // Set directly, not through `follow`, so that the size is known before the first paint. A
    // width of 559 gives 'small', 560 gives 'large'.
    setSize(element.clientWidth < SMALL_WIDTH ? 'small' : 'large');
    const observer = new ResizeObserver(() => follow(element.clientWidth));
    observer.observe(element);
    return () => observer.disconnect();
  }, [text, follow]);

  return size;
}
