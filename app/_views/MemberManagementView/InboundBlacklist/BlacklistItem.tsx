/*
 * Shows one blacklist entry with an icon for its kind and a button that removes it. The removal
 * goes through toastFailure, and the row itself keeps no state: whether it is visible depends on
 * the deleted flag of the entry passed in.
 */
import { css } from '@emotion/react';
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { faGlobe } from '@fortawesome/free-solid-svg-icons/faGlobe';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { GetBlacklistQuery } from '__generated__/operations';
import { Icon } from 'app/_components/Icon';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useRemoveFromBlacklist } from 'app/graphql/hooks/blacklist/mutations/useRemoveFromBlacklist';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { mouseOnly } from 'app/theme/mouseOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

/** A blocked email address or domain. Its remove button shows on hover, or always on touch screens. */
export function BlacklistItem({ item }: { item: GetBlacklistQuery['getBlacklist'][number] }) {
  const { removeFromBlacklist } = useRemoveFromBlacklist({ id: item.id });
  const toastFailure = useFailureToast();
  const label = useTranslate({ id: 'remove' });
  // Has to stay below the hooks, since React needs the same hooks to run on each render, whether
  // or not the entry is deleted.
  if (item.deleted) return null;
  // Any type other than "email" gets the globe. The final catch swallows a rejected removal, which
  // would otherwise surface as an unhandled rejection.
  return (
    <StyledRow>
      <Icon icon={item.type === 'email' ? faEnvelope : faGlobe} />
      <StyledText>{item.text}</StyledText>
      <Icon
        icon={faXmark}
        label={label}
        onClick={onFirstClick(() => void toastFailure(removeFromBlacklist()).catch(() => undefined))}
      />
    </StyledRow>
  );
}

/**
 * Opacity keeps the button's space and leaves it reachable by keyboard; focus-within then reveals
 * it.
 */
const StyledRow = styled.div`
  display: flex;
  align-items: center;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  ${mouseOnly(css`
    &:not(:hover, :focus-within) button {
      opacity: 0;
    }
  `)}
`;

const StyledText = styled(T6)`
  flex: 1;
  min-width: 0;
  overflow-wrap: anywhere;
`;
