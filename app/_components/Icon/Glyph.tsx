/*
 * Draws a Font Awesome icon definition as an inline SVG with one path element per outline. The
 * drawing is hidden from assistive technology, so an accessible name has to come from the element
 * around it.
 */
import { keyframes } from '@emotion/react';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import styled from 'app/theme/styled';

interface GlyphProps {
  icon: IconDefinition;
  color?: string;
  spin?: boolean;
  className?: string;
}

/** Renders an icon in the size and color of the text around it. */
export function Glyph({ icon, color, spin = false, className }: GlyphProps) {
  // The fifth entry is one outline or an array of them; wrapping it in an array and flattening
  // handles both.
  const [width, height, , , path] = icon.icon;
  const Svg = spin ? StyledSpinningSvg : StyledSvg;
  return (
    <Svg className={className} viewBox={`0 0 ${width} ${height}`} color={color} aria-hidden="true">
      {[path].flat().map((outline) => (
        <path key={outline} d={outline} fill="currentColor" />
      ))}
    </Svg>
  );
}

const turn = keyframes`to { transform: rotate(360deg); }`;

const StyledSvg = styled.svg`
  height: 1em;
  flex: none;
  /* Some icons extend beyond their box. */
  overflow: visible;
`;

const StyledSpinningSvg = styled(StyledSvg)`
  animation: ${turn} 1.5s linear infinite;
`;
