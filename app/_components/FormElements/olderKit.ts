import { interpretColor } from 'app/_helpers/interpretColor';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { DEFAULT_PRIMARY_COLOR } from 'app/theme/defaultTheme';
import type { CSSProperties } from 'react';

/*
 * The older administration screens have controls of their own: literal texts, and colours that take no part in the
 * theme but for the tenant's primary colour. They are the modules without "New" in their names.
 */

/** Laid over a control's own looks, by the screen that uses it. */
export type Styles = CSSProperties;

export const GREY = '#f3f3f3';
export const TEXT = '#333333';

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
