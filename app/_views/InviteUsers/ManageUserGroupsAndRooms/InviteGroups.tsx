/*
 * Picks several groups by search and stores them in the invite context, which also supplies the
 * initial selection when the field mounts again.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { useInviteUsersContext } from 'app/_views/InviteUsers/InviteUsersContext';

export function InviteGroups() {
  const { groups, setGroups } = useInviteUsersContext();
  return (
    <AsyncSearchAutoComplete
      type={SearchType.group}
      multiple
      defaultValue={groups}
      onStateChange={setGroups}
    />
  );
}
