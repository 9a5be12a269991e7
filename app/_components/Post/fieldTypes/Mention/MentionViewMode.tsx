/*
 * Lists the saved members and groups of a field by name. A long list starts collapsed behind a
 * switch, whose state lives in this component and is lost when it unmounts.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';
import { useState } from 'react';
import { readSavedMentions, type SavedMention } from './savedMentions';

/**
 * The longest list that is shown without a switch: 8 names appear at once, while 9 stay hidden
 * until the switch is turned on.
 */
const EXPAND_MAX_LENGTH = 8;

export function MentionViewMode({ label, savedValue }: Pick<PostFieldProps, 'label' | 'savedValue'>) {
  const mentions = readSavedMentions(savedValue);
  const isLong = mentions.length > EXPAND_MAX_LENGTH;
  // Has to stay above the early return, since React needs the same hooks in each render.
  const [isExpanded, setExpanded] = useState(false);
  if (mentions.length === 0) return null;
  return (
    <StyledField>
      <ViewLabel>{label.post}</ViewLabel>
      {isLong && (
        <Checkbox
          variant={CheckboxVariant.switch}
          inlineLabel
          label={`Show all ${mentions.length} assignees`}
          onChange={(_event, checked) => setExpanded(checked)}
        />
      )}
      {(!isLong || isExpanded) && (
        <StyledNames>
          {mentions.map((mention, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the order of a saved list doesn't change
            <Name key={index} mention={mention} />
          ))}
        </StyledNames>
      )}
    </StyledField>
  );
}

/**
 * The `in` checks tell the two kinds of entry apart, and an entry whose id is missing, null or 0
 * renders nothing.
 */
function Name({ mention }: { mention: SavedMention }) {
  if ('user_id' in mention && mention.user_id) return <TContent>@{mention.alias}</TContent>;
  if ('group_id' in mention && mention.group_id)
    return (
      <TContent>
        <Glyph icon={faUsers} /> {mention.group_name}
      </TContent>
    );
  return null;
}

const StyledField = styled.div`
  display: flex;
  flex-direction: column;
  align-items: flex-start;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;

/**
 * The names are mounted when the switch is turned on, so they fade in again each time.
 */
const StyledNames = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.25rem 1rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  animation: ${fadeIn} 350ms;
`;
