import { css } from '@emotion/react';
import { interpretColor } from 'app/_helpers/interpretColor';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { DEFAULT_PRIMARY_COLOR } from 'app/theme/defaultTheme';
import { innerFocusRing } from 'app/theme/focusRing';
import type { CSSProperties } from 'react';

/*
 * The older administration screens have controls of their own: literal texts, and colours that take no part in the
 * theme but for the tenant's primary colour. They are the modules without "New" in their names. Those without a newer
 * counterpart, such as `ReadOnlyInput` and `Permission`, follow the theme all the same.
 */

/** Laid over a control's own looks, by the screen that uses it. */
export type Styles = CSSProperties;

export const GREY = '#f3f3f3';
export const TEXT = '#333333';

/** The cards of these screens are light in dark mode too, and so are the browser's own controls on them. */
export const olderField = css`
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

/** The tenant's primary colour as it is now, and what can be read on it. Some servers leave out the "#". */
export function getThemeColor() {
  const color = publishedAppSettings().theme_color_a ?? '';
  try {
    const { hexString, contrast } = interpretColor(color.startsWith('#') ? color : `#${color}`);
    return { background: hexString, color: contrast };
  } catch {
    return { background: DEFAULT_PRIMARY_COLOR, color: '#ffffff' };
  }
}
