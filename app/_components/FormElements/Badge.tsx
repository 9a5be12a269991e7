import type { HTMLAttributes } from 'react';
import { getThemeColor, type Styles } from './legacyKit';

interface BadgeProps extends HTMLAttributes<HTMLSpanElement> {
  styles?: Styles;
}

/** @deprecated A small label with a border, for the legacy screens. */
export function Badge({ styles, ...rest }: BadgeProps) {
  return (
    <span
      {...rest}
      style={{
        display: 'inline-block',
        padding: '0 0.4rem',
        border: `1px solid ${getThemeColor().background}`,
        borderRadius: 5,
        fontSize: '.9rem',
        ...styles,
      }}
    />
  );
}
