/*
 * Shows an icon with a translated phrase below it, centred in the accent colour. Callers can
 * replace the phrase by its id, which the `PhraseId` type checks; without one, `no_results` is
 * used.
 */
import { faFaceGrinBeamSweat } from '@fortawesome/free-regular-svg-icons/faFaceGrinBeamSweat';
import type { PhraseId } from '__generated__/phrases';
import { Icon } from 'app/_components/Icon';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** Shown in an empty list. */
export function NoItemsInList({ labelId = 'no_results' }: { labelId?: PhraseId }) {
  return (
    <StyledNotice>
      <Icon icon={faFaceGrinBeamSweat} />
      <Translate id={labelId} />
    </StyledNotice>
  );
}

const StyledNotice = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  padding: 0.5rem;
  color: ${({ theme }) => theme.color.accentText};
  text-align: center;
`;
