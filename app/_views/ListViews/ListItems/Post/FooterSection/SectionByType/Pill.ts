import styled from 'app/theme/styled';

/** A value at the end of the bar. */
export const Pill = styled.span`
  flex: none;
  box-sizing: border-box;
  min-height: 1.5rem;
  padding: 0 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.75rem;
  line-height: 1.5rem;
`;
