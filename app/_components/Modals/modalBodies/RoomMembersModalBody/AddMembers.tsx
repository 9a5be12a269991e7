/*
 * Switches between a button and a form with a user search. Submitting hands the chosen users to
 * the caller and returns to the button at once, without waiting for a result.
 */
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Button } from 'app/_components/FormElements';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type SubmitEvent, useMemo, useState } from 'react';

interface AddMembersProps {
  /** Members who aren't suggested. */
  membersIds: number[];
  onAdd: (users: SearchEntity[]) => void;
}

/** A row that opens a picker for new members. */
export function AddMembers({ membersIds, onAdd }: AddMembersProps) {
  const [showAddMembers, setShowAddMembers] = useState(false);
  const [users, setUsers] = useState<SearchEntity[]>([]);
  // Callers may build a new array of ids on every render. As text, the ids are compared by
  // content, so the list keeps its identity while they stay the same. For example, 3 and 7 become
  // "user-3,user-7", which is split into two entries.
  const suppressed = membersIds.map((id) => `user-${id}`).join();
  const suppressionList = useMemo(() => suppressed.split(','), [suppressed]);

  if (!showAddMembers) {
    return (
      <StyledOpener tertiary center onClick={() => setShowAddMembers(true)}>
        + <Translate id="add_members" />
      </StyledOpener>
    );
  }
  const add = (event: SubmitEvent) => {
    event.preventDefault();
    onAdd(users);
    // This state outlives the form. Without a reset, the next opening would start with the
    // previous users and an enabled button.
    setUsers([]);
    setShowAddMembers(false);
  };
  return (
    <StyledForm onSubmit={add}>
      <AsyncSearchAutoComplete
        type="user"
        multiple
        suppressionList={suppressionList}
        onStateChange={setUsers}
      />
      <Button type="submit" center text={<Translate id="add_members" />} disabled={users.length === 0} />
    </StyledForm>
  );
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;

const StyledOpener = styled(Button)`
  gap: 0.25rem;
  color: ${({ theme }) => theme.color.accentText};
  font: bold 0.875rem ${({ theme }) => theme.font.family};
`;
