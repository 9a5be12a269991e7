/*
 * Edits the room's auto-archive rule with a checkbox for its status and a number field for its
 * days, and shows the resulting cut-off date while the rule is active. Each edit goes through one
 * helper that merges the change into the current rule and reports the whole rule upwards.
 */
import { Checkbox } from 'app/_components/FormElements/NewCheckbox';
import { NO_ARCHIVING } from 'app/_components/RoomCreator/Utils/RoomCreatorHelper';
import type { AutoArchive, RoomMeta } from 'app/_components/RoomCreator/Utils/roomRecord';
import { Blurb, NumberPicker } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

interface AutoArchiveOptionsProps {
  meta: RoomMeta;
  onChange: (changes: RoomMeta) => void;
}

/** After how many days without activity posts are archived. */
export function AutoArchiveOptions({ meta, onChange }: AutoArchiveOptionsProps) {
  const { translate } = useTranslation();
  // A room without a rule shows the inactive default of 60 days, which is reported only once
  // something is edited.
  const rule = meta.auto_archive ?? NO_ARCHIVING;
  // Spreading the rule first keeps the fields that an edit doesn't touch, such as folders.
  const change = (changes: Partial<AutoArchive>) => onChange({ auto_archive: { ...rule, ...changes } });
  return (
    <>
      <StyledLine>
        <Checkbox
          inlineLabel
          label="After"
          checked={rule.status === 'active'}
          onChange={(_event, checked) => change({ status: checked ? 'active' : 'inactive' })}
        />
        <NumberPicker
          type="number"
          min="1"
          aria-label={translate('days_of_inactivity')}
          value={rule.days}
          onChange={({ target }) => change({ days: target.value })}
        />
        <T6>{translate('days_of_inactivity')}</T6>
      </StyledLine>
      {rule.status === 'active' && (
        <Blurb>{translate('posts_without_activity', { date: cutOffDate(rule.days) })}</Blurb>
      )}
      <Blurb>{translate('auto_archive_desc')}</Blurb>
    </>
  );
}

/**
 * An empty field gives 0 instead of a date. setDate accepts values below 1 and rolls back into
 * earlier months: 30 days before 20 March is setDate(-10), which is 18 February in a non-leap
 * year.
 */
function cutOffDate(days: AutoArchive['days']) {
  if (!days) return 0;
  const date = new Date();
  date.setDate(date.getDate() - Number(days));
  return date.toLocaleDateString();
}

const StyledLine = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
`;
