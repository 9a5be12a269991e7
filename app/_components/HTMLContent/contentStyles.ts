import { css, type Theme } from '@emotion/react';
import { DEFAULT_NEUTRAL } from 'app/theme/defaultTheme';
import { textGround } from 'app/theme/textGround';

/** The styles of rich text, both for reading and in the editor. */
export const contentStyles = ({ theme }: { theme: Theme }) => css`
  --least-lightness: 0.75;
  /* Keeps absolutely and fixed positioned elements of a text inside it. */
  contain: layout;
  overflow-wrap: anywhere;

  /* Text with its own background was written in a dark color, and keeps it in dark mode. */
  [style*='background']:not([style*='transparent'], [style*='rgba(0, 0, 0, 0)']) {
    --least-lightness: 0;
    color: ${DEFAULT_NEUTRAL[600]};
  }
  a {
    color: ${theme.color.linkText};
  }
  ul {
    list-style-position: outside;
  }
  img,
  video {
    max-width: 100%;
  }
  img:not([height]) {
    height: auto;
  }
  iframe {
    max-width: 100%;
  }
  blockquote {
    margin: 0.5rem 0;
    padding-left: 0.75rem;
    border-left: 3px solid ${theme.color.neutral[300]};
  }
  table {
    border-collapse: collapse;
  }
  td,
  th {
    min-width: 1rem;
    /* Wide tables scroll, so that their numbers don't wrap. */
    overflow-wrap: normal;
    padding: 0.25rem 0.5rem;
    border: 1px solid ${theme.color.neutral[300]};
  }
  pre {
    margin: 0;
    padding: 0.5rem;
    border-radius: 0.375rem;
    background: ${textGround({ theme })};
    overflow-x: auto;
  }
  pre + pre {
    margin-top: 0.4rem;
  }
  pre,
  code {
    font-family: 'Source Code Pro', monospace;
  }
  /* The tokens that the highlighter marks in pasted code. */
  .hljs-comment,
  .hljs-quote,
  .hljs-meta {
    opacity: 0.7;
    font-style: italic;
  }
  .hljs-keyword,
  .hljs-selector-tag,
  .hljs-built_in,
  .hljs-type,
  .hljs-name,
  .hljs-literal {
    color: light-dark(#8b1a62, #ffcfe9);
    font-weight: bold;
  }
  .hljs-string,
  .hljs-regexp,
  .hljs-addition {
    color: light-dark(#14572b, #a5e8b5);
  }
  .hljs-number,
  .hljs-attr,
  .hljs-attribute,
  .hljs-variable,
  .hljs-deletion {
    color: light-dark(#84290b, #ffd6bf);
  }
  .hljs-title,
  .hljs-section,
  .hljs-symbol {
    color: light-dark(#1d3c8f, #bcd0ff);
  }
  /* Aligns each line by the direction of its own language. */
  & :is(p, div, td, th, h1, h2, h3, h4, h5, h6, span.fr-tribute) {
    unicode-bidi: plaintext;
  }
  /* Hides the line breaks and tabs that surround the text of a picked suggestion. */
  span.fr-tribute {
    display: inline-block;
  }
`;
