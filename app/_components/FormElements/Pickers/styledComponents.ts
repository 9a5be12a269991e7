import { css } from '@emotion/react';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';

/** The frame of a date or time field: its text has the class `date-input`, a button stands at its end. */
export const StyledFormControl = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    background: ${theme.color.neutral[100]};
    box-shadow: ${theme.shadow.inner};
    color: ${theme.color.neutral[600]};
    ${hoverOnly(css`
      &:not(:has(.date-input:disabled)):hover {
        background: ${theme.color.neutral[200]};
      }
    `)}
    &:has(.date-input:focus-visible) {
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 2px;
    }
    & .date-input {
      flex: 1;
      min-width: 0;
      height: 100%;
      padding: 0 0.75rem;
      border: none;
      outline: none;
      background: none;
      color: inherit;
      font: 600 0.875rem / 1.25rem ${theme.font.family};
      text-align: start;
      &::placeholder {
        color: inherit;
        opacity: 0.8;
      }
    }
  `}
  &:has(.date-input:disabled) {
    opacity: 0.5;
  }
`;
