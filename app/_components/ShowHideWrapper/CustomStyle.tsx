import { type ReactNode, useLayoutEffect, useRef } from 'react';

interface CustomStyleProps {
  /** Declarations that take the place of the inline style of the first element inside. */
  customCSS?: string;
  className?: string;
  children: ReactNode;
}

/** Gives an element the style that administrators have written for it, and its own back when they take it away. */
export function CustomStyle({ customCSS, className, children }: CustomStyleProps) {
  const place = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = place.current?.firstElementChild as HTMLElement | null | undefined;
    if (!customCSS || !element) return;
    const ownStyle = element.style.cssText;
    element.style.cssText = customCSS;
    return () => {
      element.style.cssText = ownStyle;
    };
  }, [customCSS]);
  return (
    <div className={className} ref={place}>
      {children}
    </div>
  );
}
