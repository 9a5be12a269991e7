import styled from 'app/theme/styled';
import { CopyButton } from './CopyButton';
import type { Styles } from './legacyKit';

interface PreProps {
  /** Several texts are shown and copied as one. */
  children?: string | readonly string[];
  preCSS?: Styles;
  buttonCSS?: Styles;
}

/** @deprecated Code with a copy button, for the legacy screens. */
export function Pre({ children = '', preCSS, buttonCSS }: PreProps) {
  return (
    <StyledPlace>
      <StyledCode style={preCSS}>{children}</StyledCode>
      <CopyButton text={[children].flat().join('')} styles={buttonCSS} />
    </StyledPlace>
  );
}

const StyledPlace = styled.div`
  position: relative;
`;

const StyledCode = styled.pre`
  margin: 10px 0;
  padding: 40px 1rem 1rem;
  border-radius: 3px;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
  white-space: pre-wrap;
  overflow-wrap: anywhere;
  user-select: text;
`;
