/*
 * Styled parts for toolbar popups: menu rows, and a form that lays out and colors the plain
 * `label` and `input` elements nested in it, so these need no styled components of their own.
 * Colors that depend on the theme are read when a part renders.
 */
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

/**
 * A row with `aria-pressed='true'` keeps the hover background, so the attribute that assistive
 * technology reads also drives the highlight.
 */
export const StyledMenuItem = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  gap: 0.75rem;
  width: 100%;
  min-height: 2.5rem;
  padding: 0 1rem;
  text-align: start;
  ${innerFocusRing}
  &:hover,
  &[aria-pressed='true'] {
    background: ${({ theme }) => theme.color.neutral[500]};
  }
`;

export const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  padding: 1rem;
  label {
    display: flex;
    flex-direction: column;
    gap: 0.25rem;
    font-size: 0.875rem;
  }
  input {
    height: 2.25rem;
    box-sizing: border-box;
    padding: 0 0.5rem;
    border: 1px solid ${({ theme }) => theme.color.neutral[400]};
    border-radius: 0.25rem;
    background: transparent;
    color: inherit;
    font: inherit;
    &:focus {
      outline: 2px solid ${({ theme }) => theme.color.menuAccent};
    }
  }
`;

export const StyledActions = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
`;

export const StyledSubmit = styled.button`
  ${bareButton}
  min-height: 2.25rem;
  padding: 0 1rem;
  border-radius: 0.25rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  font-weight: 600;
  ${innerFocusRing}
`;

/**
 * Inherits size, radius and focus ring from `StyledSubmit`. These declarations come after the
 * inherited ones and so replace the primary colors.
 */
export const StyledSecondary = styled(StyledSubmit)`
  background: ${({ theme }) => theme.color.neutral[500]};
  color: inherit;
`;
