/*
 * Shows the groups of a member and lets an administrator add another one. The search field keeps
 * its choice in `selectedGroups`, and the button hands that choice to `add`, which sends the
 * mutation, clears the field and shows a notice. The list itself is read from `user.groups`, so it
 * changes when the profile passed in does. Removing a group is left to `UserGroup`.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Button, Label } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAddUserToGroup } from 'app/graphql/hooks/user/mutations/useAddUserToGroup';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';
import { useMemo, useState } from 'react';
import { UserGroup } from './UserGroup';

/**
 * Kept outside the component so that the search field receives the same object on every render.
 */
const FILTERS = { profile_groups: 1 };

/** The member's groups, except those that everybody is in. */
export function GroupMembership({ user }: { user: MemberProfile }) {
  const [selectedGroups, setSelectedGroups] = useState<readonly SearchEntity[]>([]);
  const { addUserToGroup, loading } = useAddUserToGroup({ userId: user.id });
  const toastFailure = useFailureToast();
  const { enqueueSnackbar } = useSnackbar();
  const placeholder = useTranslate({ id: 'select_group' });
  const addingText = useTranslate({ id: 'adding_user_to_group' });
  // A profile without groups gives an empty list, so just the picker is shown.
  const groups = user.groups ?? [];
  // The ids need the `group-` prefix here: a group with id 7 becomes `group-7`. System groups are
  // included although the list below hides them, since the member is in them already. The memo
  // keeps the same array until the groups change.
  const suppressionList = useMemo(() => user.groups?.map(({ id }) => `group-${id}`), [user.groups]);

  const add = async () => {
    // One group is added per click: the first selected one. With nothing selected the click does
    // nothing.
    const [group] = selectedGroups;
    if (!group) return;
    // The mutation takes a numeric id, hence the conversion. If this await rejects, the steps
    // below are skipped, so the selection stays for another try and no notice appears.
    await toastFailure(addUserToGroup(Number(group.typeSpecificProps.id)));
    setSelectedGroups([]);
    enqueueSnackbar(<Translate id="adding_group_time_disclaimer" />);
  };
  return (
    <StyledSection>
      {loading && <SavingToast message={`${addingText}...`} />}
      <Label>Group membership</Label>
      <StyledPicker>
        <AsyncSearchAutoComplete
          type={SearchType.group}
          typeSpecificFilters={FILTERS}
          placeholder={placeholder}
          suppressionList={suppressionList}
          value={selectedGroups}
          onStateChange={setSelectedGroups}
        />
        <Button
          secondary
          width="auto"
          text={<Translate id="add_email_btn" />}
          rightIcon={faPlus}
          onClick={() => void add().catch(() => undefined)}
        />
      </StyledPicker>
      {groups
        .filter(({ isSystemGroup }) => !isSystemGroup)
        .map((group) => (
          <UserGroup key={group.id} group={group} userId={user.id} />
        ))}
    </StyledSection>
  );
}

const StyledSection = styled.div`
  margin-bottom: 0.5rem;
`;

const StyledPicker = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto;
  align-items: start;
  gap: 0.5rem;
  margin: 0.25rem 0 0.5rem;
`;
