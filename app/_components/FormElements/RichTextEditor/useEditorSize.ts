import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLayoutEffect, useRef, useState } from 'react';

const SMALL_WIDTH = 560;
const WIDTH_DELAY = 200;

/** Which toolbar fits; nothing until the editor has a width. */
export function useEditorSize() {
  const container = useRef<HTMLDivElement>(null);
  const [size, setSize] = useState<'small' | 'large' | null>(null);
  const follow = useDebounce(
    (width: number) => setSize(width < SMALL_WIDTH ? 'small' : 'large'),
    WIDTH_DELAY,
  );

  useLayoutEffect(() => {
    const element = container.current;
    if (!element) return;
    setSize(element.clientWidth < SMALL_WIDTH ? 'small' : 'large');
    const observer = new ResizeObserver(() => follow(element.clientWidth));
    observer.observe(element);
    return () => observer.disconnect();
  }, [follow]);

  return { container, size };
}
