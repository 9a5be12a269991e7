/*
 * Gives Emotion's `theme` the app's type wherever styles read it.
 */
import type { AppTheme } from './defaultTheme';

declare module '@emotion/react' {
  export interface Theme extends AppTheme {}
}
