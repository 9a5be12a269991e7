import styled from 'app/theme/styled';

/** Shown for a field whose type this client doesn't know. */
export function DefaultFieldType({ type }: { type: string }) {
  return <StyledNotice>FieldType: "{type}" not implemented yet</StyledNotice>;
}

const StyledNotice = styled.div`
  margin: 0.5rem 0;
  color: light-dark(#c62828, #ff8a80);
  font-size: 0.75rem;
`;
