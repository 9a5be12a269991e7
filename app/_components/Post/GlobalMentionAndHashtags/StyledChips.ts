/*
 * Styles a wrapping row and the borderless buttons in it, which inherit the row's muted text
 * colour and break long words instead of overflowing.
 */
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

export const StyledChips = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem 0.5rem;
  margin-bottom: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

export const StyledChip = styled.button`
  max-width: 100%;
  padding: 0.25rem 0.5rem;
  border: none;
  border-radius: 0.375rem;
  color: inherit;
  overflow-wrap: anywhere;
  text-align: start;
  cursor: pointer;
  ${focusRing}
`;
