import type { NotificationKind } from '__generated__/globalTypes';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { TypeIcon } from './TypeIcon';

/** The strip below a notification that says why it is here. */
export function FooterSection({ type, reason }: { type: NotificationKind; reason: string }) {
  return (
    <StyledFooter>
      <TypeIcon type={type} />
      <StyledReason>{reason}</StyledReason>
    </StyledFooter>
  );
}

const StyledFooter = styled.div`
  display: flex;
  align-items: center;
  min-height: 2.5rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[500]};
`;

const StyledReason = styled(T7)`
  min-width: 0;
  padding: 0.25rem 0.75rem 0.25rem 0;
  overflow-wrap: anywhere;
`;
