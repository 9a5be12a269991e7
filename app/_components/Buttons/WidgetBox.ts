/*
 * Styles a bordered box and the buttons inside it, which share its outline and are separated by a
 * line.
 */
import { css } from '@emotion/react';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

/** The box around one or two related buttons. */
export const StyledContainer = styled.div`
  display: flex;
  box-sizing: border-box;
  height: 2.25rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  overflow: hidden;
`;

/**
 * Takes the typography of T6 but renders a button. The focus ring is an inner one because the
 * container's hidden overflow would cut off anything drawn outside.
 */
export const WidgetButton = styled(T6.withComponent('button'))`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  padding: 0 0.625rem;
  border: none;
  background: none;
  color: inherit;
  cursor: pointer;
  ${innerFocusRing}
  ${({ theme }) =>
    hoverOnly(css`
      &:hover:enabled {
        background: ${theme.color.neutral[100]};
      }
    `)}
  &:disabled {
    cursor: default;
  }
  & + & {
    border-inline-start: 1px solid ${({ theme }) => theme.color.neutral[200]};
  }
`;
