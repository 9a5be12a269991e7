/*
 * Provides one list of mentions and one of hashtags for the post that is being shown or edited.
 * Each list is built by usePickedList from the saved post and the edited content, and changes to
 * it are dispatched as updateContent actions. Consumers work with search entities, while the post
 * stores ids and tag texts, so this provider converts in both directions.
 */
import { readMembers, writeMembers } from 'app/_components/Post/fieldTypes/Mention/writtenMentions';
import { toTexts } from 'app/_components/Post/PostContext/comparator/compareMentionsAndTags';
import { PostContextActionType, PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchHashtagEntity, getSearchUserEntity } from 'app/graphql/hooks/search/utils';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { readMentions, readTags } from './savedLists';
import { usePickedList } from './usePickedList';

interface GlobalMentionContextValue {
  /** The members that the post mentions, in the order in which they were added. */
  mentions: readonly SearchEntity[];
  addMentions: (members: readonly SearchEntity[]) => void;
  resetMentions: (members: readonly SearchEntity[]) => void;
  /** The post's hashtags. */
  tags: readonly SearchEntity[];
  addTags: (hashtags: readonly SearchEntity[]) => void;
  resetTags: (hashtags: readonly SearchEntity[]) => void;
}

const doNothing = () => undefined;

/**
 * Outside a provider the lists are empty and changes are ignored, so consumers need no null check.
 */
const GlobalMentionContext = createContext<GlobalMentionContextValue>({
  mentions: [],
  addMentions: doNothing,
  resetMentions: doNothing,
  tags: [],
  addTags: doNothing,
  resetTags: doNothing,
});

export const useGlobalMentionHashtagContext = () => useContext(GlobalMentionContext);

const idOf = ({ id }: SearchEntity) => id;
/**
 * Hashtags are matched by their label, members by their entity id.
 */
const labelOf = ({ label }: SearchEntity) => label;

/** Holds the post's mentions and hashtags. Both the text editor and the pickers add them here. */
export function GlobalMentionAndHashtagContextProvider({ children }: { children: ReactNode }) {
  const { mode, state, saved, dispatch } = usePostContextState();
  const isEditing = mode !== PostContextMode.view;
  const update = (contentUpdates: object) =>
    dispatch({ type: PostContextActionType.updateContent, contentUpdates: { ...contentUpdates } });

  // Memoized on the saved post, so that the entities keep their identity until that post changes.
  const savedMentions = useMemo(
    () =>
      readMentions(saved?.content).map(({ user_id, alias }) => getSearchUserEntity({ id: user_id, alias })),
    [saved],
  );
  const savedTags = useMemo(
    () => readTags(saved?.content).map((tag) => getSearchHashtagEntity({ tag })),
    [saved],
  );
  const { mentions: editedMentions, tags: editedTags } = state.content;
  const mentions = usePickedList({
    saved: savedMentions,
    // Returns false if the mentions were not edited. An empty string is an edit that removed
    // everyone, hence the comparison with undefined.
    getEdited: () => editedMentions !== undefined && readMembers(toTexts(editedMentions)),
    isEditing,
    keyOf: idOf,
    // Members are written as their ids in one string, such as "12,7" for users 12 and 7.
    onPick: (members) => update({ mentions: writeMembers(members) }),
  });
  const tags = usePickedList({
    saved: savedTags,
    getEdited: () =>
      editedTags !== undefined && toTexts(editedTags).map((tag) => getSearchHashtagEntity({ tag })),
    isEditing,
    keyOf: labelOf,
    // The tags "pier" and "boats" become "pier,boats". An empty list is sent as an empty array,
    // since joining it would give an empty string.
    onPick: (hashtags) => update({ tags: hashtags.length > 0 ? hashtags.map(labelOf).join(',') : [] }),
  });

  // Keeps the context value stable, so that consumers don't rerender while neither list object has
  // changed.
  const value = useMemo(
    () => ({
      mentions: mentions.list,
      addMentions: mentions.add,
      resetMentions: mentions.reset,
      tags: tags.list,
      addTags: tags.add,
      resetTags: tags.reset,
    }),
    [mentions, tags],
  );
  return <GlobalMentionContext value={value}>{children}</GlobalMentionContext>;
}
