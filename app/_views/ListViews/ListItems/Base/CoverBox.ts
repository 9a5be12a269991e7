import styled from 'app/theme/styled';

/** The square at the start of a row that contains its cover. */
export const CoverBox = styled('div', { shouldForwardProp: (name) => name !== 'selected' })<{
  selected?: boolean;
}>`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 4rem;
  height: 4rem;
  border-radius: 0.375rem;
  background: ${({ theme: { color }, selected }) => (selected ? color.derivedSecondary : color.neutral[50])};
  color: ${({ theme: { color }, selected }) => (selected ? color.derivedSecondaryText : color.neutral[600])};
`;
