import { css, Global, useTheme } from '@emotion/react';

export function GlobalStyle() {
  const { neutral } = useTheme().color;
  return (
    <Global
      styles={css`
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
      `}
    />
  );
}
