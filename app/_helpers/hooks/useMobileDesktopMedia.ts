/*
 * Turns the theme's breakpoint queries into one layout name and matching flags.
 */
import { useTheme } from 'app/theme/useTheme';
import { useMedia } from './useMedia';

/** Which of the three layouts fits the window. */
export function useMobileDesktopMedia() {
  const { mobile, tablet } = useTheme().mediaBreakpoints;
  // Mobile comes first, so it wins if both queries match; desktop means neither does.
  const type = useMedia<'desktop' | 'mobile' | 'tablet'>([mobile, tablet], ['mobile', 'tablet'], 'desktop');
  return { type, isMobile: type === 'mobile', isTablet: type === 'tablet', isDesktop: type === 'desktop' };
}
