/*
 * Renders a label element with a font size of 1rem, which the caller's styles can override because
 * they come later.
 */
import type { ReactNode } from 'react';
import type { Styles } from './legacyKit';

interface LabelProps {
  htmlFor?: string;
  styles?: Styles;
  children?: ReactNode;
}

/** @deprecated The label of the legacy screens. */
export function Label({ htmlFor, styles, children }: LabelProps) {
  return (
    <label htmlFor={htmlFor} style={{ fontSize: '1rem', ...styles }}>
      {children}
    </label>
  );
}
