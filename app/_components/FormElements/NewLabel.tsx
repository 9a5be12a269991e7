/*
 * Renders the caption of a field, with an asterisk if the field is required.
 */
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface LabelProps {
  children?: ReactNode;
  required?: boolean;
  /** The id of the field. */
  htmlFor?: string;
}

export function Label({ children, required = false, htmlFor }: LabelProps) {
  // Without a field id there is nothing to point at, so a plain `span` is rendered. The asterisk
  // is hidden from screen readers, so the field itself has to convey that it is required.
  return (
    <StyledLabel as={htmlFor ? 'label' : 'span'} {...(htmlFor && { htmlFor })}>
      {children}
      {required && <StyledMark aria-hidden="true">*</StyledMark>}
    </StyledLabel>
  );
}

const StyledLabel = styled(T6)`
  display: inline-block;
  margin: 0 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledMark = styled.span`
  color: ${({ theme }) => theme.color.accentText};
`;
