import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import styled from 'app/theme/styled';
import { T4, T7 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface UserBaseProps {
  userAvatar?: ReactNode;
  sectionLabel?: ReactNode;
  title?: ReactNode;
  /** Shown after the title. */
  extraActions?: ReactNode;
  email?: string | null;
  /** Shown after the email address. */
  badge?: ReactNode;
  selected?: boolean;
}

/** The layout of a member's row. */
export function UserBase({
  userAvatar,
  sectionLabel = '',
  title = '',
  extraActions,
  email,
  badge,
  selected = false,
}: UserBaseProps) {
  return (
    <StyledUser selected={selected}>
      {userAvatar}
      <StyledTexts>
        <StyledLabel>{sectionLabel}</StyledLabel>
        <StyledTitle>{title}</StyledTitle>
        <StyledBottom>
          <ShowHideWrapper id="user-card-email" variant="inner">
            <StyledLabel title={email ?? undefined}>{email}</StyledLabel>
          </ShowHideWrapper>
          {badge}
        </StyledBottom>
      </StyledTexts>
      {extraActions}
    </StyledUser>
  );
}

const StyledUser = styled('div', { shouldForwardProp: (name) => name !== 'selected' })<{
  selected: boolean;
}>`
  position: relative;
  display: flex;
  align-items: center;
  gap: 0.75rem;
  min-height: 4rem;
  padding: 0.75rem;
  color: ${({ theme, selected }) => (selected ? theme.color.derivedSecondaryText : theme.color.fadedText)};
  --title-color: ${({ theme, selected }) => (selected ? theme.color.derivedSecondaryText : theme.color.neutral[600])};
  .tertiary:not(.active, :hover) {
    color: inherit;
  }
`;

const StyledTexts = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  min-width: 0;
`;

const StyledLabel = styled(T7)`
  display: block;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledTitle = styled(T4)`
  color: var(--title-color);
  overflow-wrap: anywhere;
`;

const StyledBottom = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  min-height: 1.25rem;
  .show-hide-wrapper {
    min-width: 0;
  }
`;
