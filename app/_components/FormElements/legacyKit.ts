import { css } from '@emotion/react';
import { interpretColor } from 'app/_helpers/interpretColor';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { DEFAULT_PRIMARY_COLOR } from 'app/theme/defaultTheme';
import { innerFocusRing } from 'app/theme/focusRing';
import type { CSSProperties } from 'react';

/*
 * The legacy administration screens have their own controls, with literal texts and fixed colors besides the tenant's
 * primary color. They are the modules without "New" in their names. Those without a newer counterpart, such as
 * `ReadOnlyInput` and `Permission`, do follow the theme.
 */

/** Inline styles that a screen adds to a control. */
export type Styles = CSSProperties;

export const GREY = '#f3f3f3';
export const TEXT = '#333333';

/** These screens have light cards in dark mode, too, and so have the browser's own controls. */
export const legacyField = css`
  box-sizing: border-box;
  padding: 8px;
  border: 3px solid ${GREY};
  border-radius: 3px;
  font-family: inherit;
  font-size: 1rem;
  color-scheme: light;
  ${innerFocusRing}
  &:disabled {
    background: ${GREY};
  }
`;

/** The tenant's current primary color, and the text color that is readable on it. Some servers leave out the "#". */
export function getThemeColor() {
  const color = publishedAppSettings().theme_color_a ?? '';
  try {
    const { hexString, contrast } = interpretColor(color.startsWith('#') ? color : `#${color}`);
    return { background: hexString, color: contrast };
  } catch {
    return { background: DEFAULT_PRIMARY_COLOR, color: '#ffffff' };
  }
}
