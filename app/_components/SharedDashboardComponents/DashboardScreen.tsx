import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import styled from 'app/theme/styled';
import type { ComponentProps, ReactNode } from 'react';
import { Header } from './Header';
import { Section } from './Section';

interface DashboardScreenProps extends Omit<ComponentProps<typeof Header>, 'label'> {
  /** The heading of the page and the title of the browser tab. */
  title: string;
  /** Uses the full width of the window, for cards side by side. */
  isWide?: boolean;
  children: ReactNode;
}

/** A full-page dashboard that scrolls by itself. */
export function DashboardScreen({ title, isWide = false, children, ...header }: DashboardScreenProps) {
  useDocumentTitle(title);
  return (
    <StyledScreen>
      <StyledColumn style={{ maxWidth: isWide ? 'none' : '50rem' }}>
        <Section>
          <Header {...header} label={title} />
        </Section>
        {children}
      </StyledColumn>
    </StyledScreen>
  );
}

const StyledScreen = styled.div`
  height: 100%;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const StyledColumn = styled.div`
  box-sizing: border-box;
  margin: 0 auto;
  padding: 0.75rem;
`;
