/*
 * Draws the frame around the text and the toolbar, and sizes the elements inside it through their
 * classes and roles. The minimum height applies to the text, and the container adds the toolbar's
 * height to it. The maximum limits only the scrolling part, so a long text scrolls while the
 * toolbar stays in place.
 */
import { css } from '@emotion/react';
import { contentStyles } from 'app/_components/HTMLContent/contentStyles';
import styled from 'app/theme/styled';
import { TOOLBAR_HEIGHT } from './editorHeights';

interface ContainerLook {
  /**
   * In pixels, for the text alone. With 100 and a visible toolbar, the container is at least 100
   * plus `TOOLBAR_HEIGHT` high.
   */
  minHeight: number;
  maxHeight: number;
  hideToolbar: boolean;
  toolbarBottom: boolean;
}

/** The box around the text and the toolbar. */
export const StyledEditorContainer = styled('div', {
  // These props only feed the styles. A new one in `ContainerLook` has to be listed here too, or
  // it is passed on to the `div` as an attribute.
  shouldForwardProp: (name) => !['minHeight', 'maxHeight', 'hideToolbar', 'toolbarBottom'].includes(name),
})<ContainerLook>`
  position: relative;
  display: flex;
  flex-direction: column;
  box-sizing: border-box;
  width: 100%;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  box-shadow: ${({ theme }) => theme.shadow.inner};
  transition: min-height 200ms ease-in-out;
  &:hover {
    background: ${({ theme }) => theme.color.neutral[200]};
  }
  &:focus-within::before {
    position: absolute;
    inset: calc(-0.25rem - 2px);
    border: 2px solid ${({ theme }) => theme.color.accentText};
    border-radius: 0.5rem;
    content: '';
    pointer-events: none;
  }

  ${({ theme, minHeight, maxHeight, hideToolbar, toolbarBottom }) => css`
    min-height: ${minHeight + (hideToolbar ? 0 : TOOLBAR_HEIGHT)}px;
    [role='toolbar'],
    .toolbar-place {
      /* Shown above the text, but after it in the tab order. */
      order: ${toolbarBottom ? 0 : -1};
      border-${toolbarBottom ? 'top' : 'bottom'}: 2px solid ${theme.color.neutral[300]};
    }
    .text-scroller {
      max-height: ${maxHeight}px;
    }
    .editable-text {
      min-height: ${minHeight}px;
    }
  `}

  .toolbar-place {
    height: 2.5rem;
  }
  .editable-text {
    ${contentStyles}
    box-sizing: border-box;
    padding: 0.625rem;
    outline: none;
    color: ${({ theme }) => theme.color.neutral[600]};
    font: 14px / 20px ${({ theme }) => theme.font.family};
    code {
      display: inline-block;
      max-width: 31.25rem;
    }
    pre code {
      display: block;
      max-width: none;
    }
    kept-code {
      display: none;
    }
    &[data-empty]::before {
      position: absolute;
      color: ${({ theme }) => theme.color.neutral[400]};
      content: attr(aria-placeholder);
      pointer-events: none;
    }
  }
`;
