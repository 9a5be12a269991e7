import { type ReactNode, useLayoutEffect, useRef } from 'react';

interface CustomStyleProps {
  /** CSS declarations that replace the inline style of the first child element. */
  customCSS?: string;
  className?: string;
  children: ReactNode;
}

/** Applies a custom style to an element, and restores its own style when the custom one is removed. */
export function CustomStyle({ customCSS, className, children }: CustomStyleProps) {
  const container = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = container.current?.firstElementChild as HTMLElement | null | undefined;
    if (!customCSS || !element) return;
    const ownStyle = element.style.cssText;
    element.style.cssText = customCSS;
    return () => {
      element.style.cssText = ownStyle;
    };
  }, [customCSS]);
  return (
    <div className={className} ref={container}>
      {children}
    </div>
  );
}
