/*
 * Sets the styles that apply to the whole page, with colors that follow the current theme. The
 * full height on `html`, `body` and `#app` forms a chain: a percentage height inside the app only
 * works if each of these ancestors has a height.
 */
import { css, Global, useTheme } from '@emotion/react';
import { useDarkMode } from 'app/theme/DarkModeContext';

export function GlobalStyle() {
  // Needs a theme provider above it, since Emotion's default theme is an empty object without
  // `color`.
  const { neutral } = useTheme().color;
  // Falls back to light if the hook returns nothing. The result sets `color-scheme`, which also
  // adapts the browser's own form controls.
  const [isDark] = useDarkMode() ?? [false];
  return (
    <Global
      styles={css`
        :root {
          color-scheme: ${isDark ? 'dark' : 'light'};
        }
        html,
        body {
          margin: 0;
          font-family: 'Assistant', sans-serif;
          font-style: normal;
          height: 100% !important;
        }
        p {
          margin: 0;
        }
        #app {
          height: 100%;
        }
        ::-webkit-scrollbar {
          width: 0.5rem;
          height: 0.5rem;
        }
        ::-webkit-scrollbar-track,
        ::-webkit-scrollbar-thumb {
          border-radius: 0.375rem;
        }
        ::-webkit-scrollbar-thumb {
          background: ${neutral[300]};
        }
        .toast-stack-root {
          align-items: center;
        }
        input[type='time']::-webkit-inner-spin-button {
          display: none;
        }
        input[type='time']::-webkit-calendar-picker-indicator {
          opacity: 0;
        }
        /* High-contrast mode removes the background that marks a pressed button. */
        @media (forced-colors: active) {
          [aria-pressed='true'] {
            background: Highlight !important;
            color: HighlightText !important;
            forced-color-adjust: none;
          }
        }
      `}
    />
  );
}
