import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { savedValueOf } from '../../PostContext/savedValueOf';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { readSavedMentions } from '../Mention/savedMentions';
import type { ViewerInputOptions } from './viewerInputTypes';

/** Whether the post asks this member: some forms have a list of those whom they ask. */
export function useIsEditable({ fieldOptions: { onlyEditable } }: { fieldOptions: ViewerInputOptions }) {
  const { saved } = usePostContextState();
  const { data: user } = useUser();
  if (!onlyEditable) return { editable: true };
  const listed = readSavedMentions(savedValueOf(saved, onlyEditable));
  const editable = listed.some((entry) =>
    'user_id' in entry ? entry.user_id === user?.id : user?.groupIds?.includes(entry.group_id),
  );
  return { editable };
}
