/*
 * Shared styles that give fields and rows the same width, minimum height and corner radius. The
 * field box shows hover, focus and disabled states on behalf of the control inside it: `:has`
 * looks for a descendant with the class `field-text`, whose own border, outline and background are
 * removed. A control without that class gets neither the text styles nor the focus outline and
 * disabled look.
 */
import { css, type Theme } from '@emotion/react';
import { contrastOutline } from 'app/theme/contrastOutline';
import { hoverOnly } from 'app/theme/hoverOnly';

/**
 * Matches the props that Emotion passes to a function within a styled template, so `fieldBox` can
 * be interpolated there without being called.
 */
interface Themed {
  theme: Theme;
}

/** The box of every text field. */
export const fieldBox = ({ theme }: Themed) => css`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  width: 100%;
  min-height: 2.5rem;
  border-radius: 0.375rem;
  background: ${theme.color.neutral[100]};
  box-shadow: ${theme.shadow.inner};
  color: ${theme.color.neutral[600]};
  ${contrastOutline}
  ${hoverOnly(css`
    &:not(:has(.field-text:disabled)):hover {
      background: ${theme.color.neutral[200]};
    }
  `)}
  &:has(.field-text:focus-visible) {
    outline: 2px solid ${theme.color.accentText};
    outline-offset: 2px;
  }
  &:has(.field-text:disabled) {
    opacity: 0.5;
  }
  .field-text {
    flex: 1;
    min-width: 0;
    box-sizing: border-box;
    height: 2.5rem;
    padding: 0 0.75rem;
    border: none;
    outline: none;
    background: none;
    /* Firefox marks unfinished inputs with a glow. */
    box-shadow: none;
    color: inherit;
    font: 600 0.875rem / 1.25rem ${theme.font.family};
    text-align: start;
    unicode-bidi: plaintext;
    text-overflow: ellipsis;
    &::placeholder {
      color: inherit;
      opacity: 0.8;
    }
  }
`;

/** The row of a control with its text beside it, such as a checkbox. */
export const rowBox = css`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 100%;
  min-height: 2.5rem;
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
`;
