/*
 * Renders a div styled as a card, with flags for its shadow, margins, height and background, and
 * optionally a thick border on one side. Other HTML attributes go to the div unchanged, but a
 * `style` among them is replaced, so overrides belong in `styles`, which is spread last.
 */
import type { HTMLAttributes } from 'react';
import { getThemeColor, type Styles, TEXT } from './legacyKit';

interface ContainerProps extends HTMLAttributes<HTMLDivElement> {
  noShadow?: boolean;
  greyBackground?: boolean;
  noMarginBottom?: boolean;
  noMarginTop?: boolean;
  fullHeight?: boolean;
  /** The side with a border in the tenant's color. */
  border?: string;
  styles?: Styles;
}

/**
 * The corners next to the thick border are squared.
 */
const CORNERS: Record<string, Styles> = {
  left: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  right: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  top: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  bottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
};

/** @deprecated A card for the legacy screens. */
export function Container({
  noShadow,
  greyBackground,
  noMarginBottom,
  noMarginTop,
  fullHeight,
  border = '',
  styles,
  ...rest
}: ContainerProps) {
  const corners = CORNERS[border];
  // Builds the style property for the side: "left" becomes "borderLeft". A value missing from
  // `CORNERS`, including the default, gets no border, because the spread below depends on
  // `corners`.
  const side = `border${border.charAt(0).toUpperCase()}${border.slice(1)}`;
  return (
    <div
      {...rest}
      style={{
        position: 'relative',
        boxSizing: 'border-box',
        width: '100%',
        height: fullHeight ? '100%' : undefined,
        marginTop: noMarginTop ? 0 : undefined,
        marginBottom: noMarginBottom ? 0 : 10,
        padding: 8,
        borderRadius: 5,
        background: greyBackground ? '#e2e2e2' : 'white',
        boxShadow: noShadow ? 'none' : '0 0 15px rgba(0, 0, 0, 0.03)',
        color: TEXT,
        colorScheme: 'light',
        ...corners,
        ...(corners && { [side]: `8px solid ${getThemeColor().background}` }),
        ...styles,
      }}
    />
  );
}
