import { Header } from 'app/_components/SharedDashboardComponents';
import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import type { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface BaseProps {
  type: DashboardPageType;
  label: ReactNode;
  /** The URL of an image across the top. */
  bannerIcon?: string;
  /** Shown beside the label, such as a month picker. */
  extraProps?: ReactNode;
  variant?: 'small' | 'large';
  children?: ReactNode;
}

/** The card around every dashboard page. */
export function Base({ type, label, bannerIcon = '', extraProps, variant = 'small', children }: BaseProps) {
  const banner = useImageCrop({ src: bannerIcon, crop: true, width: 800, height: 126 });
  return (
    <StyledPage variant={variant}>
      <StyledCard>
        <Header type={type} label={label} extraProps={extraProps} bannerIcon={banner ?? ''} />
        <div>{children}</div>
      </StyledCard>
    </StyledPage>
  );
}

const StyledPage = styled('div', { shouldForwardProp: (name) => name !== 'variant' })<{
  variant: 'small' | 'large';
}>`
  box-sizing: border-box;
  min-width: 20rem;
  max-width: ${({ variant }) => (variant === 'large' ? '50rem' : '37.5rem')};
  margin: 0 auto;
  padding: 0.75rem;
`;

const StyledCard = styled.div`
  min-height: calc(100vh - 5rem);
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
