/*
 * Fills the shared row footer with an icon that `TypeIcon` derives from the notification's type,
 * followed by the reason as text.
 */
import { RowFooter } from 'app/_views/ListViews/ListItems/Base/RowFooter';
import type { NotificationKind } from 'app/graphql/hooks/notifications/types';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { TypeIcon } from './TypeIcon';

/** The bar below a notification that shows its reason. */
export function FooterSection({ type, reason }: { type: NotificationKind; reason: string }) {
  return (
    <StyledFooter>
      <TypeIcon type={type} />
      <StyledReason>{reason}</StyledReason>
    </StyledFooter>
  );
}

const StyledFooter = styled(RowFooter)`
  color: ${({ theme }) => theme.color.neutral[500]};
`;

/**
 * A long reason wraps, even within a word, and makes the bar higher, since `RowFooter` sets only a
 * minimum height.
 */
const StyledReason = styled(T7)`
  min-width: 0;
  padding: 0.25rem 0;
  overflow-wrap: anywhere;
`;
