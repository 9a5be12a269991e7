/*
 * Renders nothing for null or undefined, so forms can pass a hook's error without checking it
 * first.
 */
import { Error } from 'app/_components/elements/Error';
import styled from 'app/theme/styled';

/** The error below a form's button. */
export function FormError({ error }: { error?: { message: string } | null }) {
  return error ? <StyledError error={error} /> : null;
}

const StyledError = styled(Error)`
  max-width: none;
  margin: 0 0 1rem;
`;
