/*
 * Decides whether the current member may respond by looking for them in a list of users and
 * groups, which is saved in another field of the same post. `onlyEditable` names that field.
 */
import { readSavedMentions } from 'app/_components/Post/fieldTypes/Mention/savedMentions';
import { savedValueOf } from 'app/_components/Post/PostContext/savedValueOf';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import type { ViewerInputOptions } from './viewerInputTypes';

interface Listed {
  user_id?: number;
  group_id?: number;
}

/** Whether the member can respond. Some forms have a list of the members who are asked. */
export function useIsEditable({ fieldOptions: { onlyEditable } }: { fieldOptions: ViewerInputOptions }) {
  const { saved } = usePostContextState();
  const { data: user } = useUser();
  // Without a named field there is no restriction. A named field with an empty list, in contrast,
  // lets nobody respond.
  if (!onlyEditable) return { editable: true };
  const listed = readSavedMentions(savedValueOf(saved, onlyEditable)) as Listed[];
  // An entry with a user id is compared by that alone, and its group is ignored. Until the user
  // has loaded nothing matches, so the answer is false at first.
  const editable = listed.some(({ user_id, group_id }) =>
    user_id ? user_id === user?.id : group_id && user?.groupIds?.includes(group_id),
  );
  return { editable };
}
