/*
 * Exports the layout wrapped in its own scroll context, so that each use keeps a separate scroll
 * position and reload function.
 */
import { ScrollAdjustableTabHeader as Shell } from './ScrollAdjustableTabHeader';
import { withScrollContextProvider } from './ScrollContext';

export {
  ScrollAdjustableTabHeaderVisibilityContextProvider,
  useVisibilityContext,
} from './ScrollAdjustableTabHeaderVisibilityContext';
export { useScrollContext } from './ScrollContext';

export const ScrollAdjustableTabHeader = withScrollContextProvider(Shell);
