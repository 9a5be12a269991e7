import styled from 'app/theme/styled';

export const StyledChip = styled('span', { shouldForwardProp: (name) => name !== 'secondary' })<{
  secondary?: boolean;
}>`
  display: inline-flex;
  align-items: center;
  gap: 0.25rem;
  max-width: 100%;
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme: { color }, secondary }) => (secondary ? color.neutral[600] : color.white)};
  color: ${({ theme: { color }, secondary }) => (secondary ? color.white : color.neutral[600])};
  font-weight: 600;
  font-size: 0.75rem;
  overflow-wrap: anywhere;
`;
