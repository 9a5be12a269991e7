import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';

export enum BadgeText {
  disabled = 'Disabled',
  owner = 'Owner',
  external = 'External',
}

/** Marks a member as disabled, external or an owner of the room. */
export function Badge({ badge }: { badge?: BadgeText }) {
  return badge ? <StyledBadge badge={badge}>{badge}</StyledBadge> : null;
}

const StyledBadge = styled(T7, { shouldForwardProp: (name) => name !== 'badge' })<{ badge: BadgeText }>`
  flex: none;
  padding: 0.125rem 0.5rem;
  border-radius: 1rem;
  background: ${({ theme: { color }, badge }) =>
    badge === BadgeText.owner ? color.primary : color.neutral[600]};
  color: ${({ theme: { color }, badge }) => (badge === BadgeText.owner ? color.primaryText : color.white)};
`;
