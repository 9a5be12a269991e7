/*
 * Holds the state of one post for the components below it: the mode, the member's edits, the last
 * record from the server and the notification choice. useEditorState keeps the edits, and useDraft
 * reports saved and checked records to handleSaved, which merges them into those edits. A new
 * savedPost prop goes through the layout effect: a record with the same id is merged like a
 * response, and one with another id replaces the edits. The hooks for drafts, validation and
 * comparison read this state, and their results leave in one context value.
 */
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useForm } from 'app/graphql/hooks/forms';
import { canBeSent } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms/query/useIsRoomAdmin';
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import type { PostEdits } from './editableValues';
import { mergeEdits, type Saves } from './mergeEdits';
import { restoreEdits } from './queueEdits';
import { getInitialState } from './reducer';
import { startOver } from './startOver';
import { resolveConflict } from './textConflicts';
import {
  defaultPostNotificationInfoState,
  NotificationType,
  notificationTypeMap,
  PostContextActionType,
  PostContextMode,
  type PreFilledPost,
  type SavedPost,
} from './types';
import { useEditorState } from './useEditorState';
import { PostContext, type PostContextValue } from './usePostContextState';
import { usePostDraft } from './usePostDraft';
import { useValidation } from './useValidation';

interface PostContextProviderProps {
  /** The post to show, or the draft to continue. */
  savedPost?: SavedPost | null;
  /** The initial mode. The post page changes it itself. */
  mode?: PostContextMode;
  isPrivate?: boolean;
  preFilledPost?: PreFilledPost;
  /** Called when the first edit has created a draft on the server. */
  onDraftCreated?: (draft: { post: SavedPost }) => void;
  loading?: boolean;
  error?: Error;
  /**
   * May return a promise. If that rejects, the rejection is ignored here.
   */
  refetchPost?: () => unknown;
  children: ReactNode;
}

const doNothing = () => undefined;

/** Provides a post for reading, writing and editing. */
export function PostContextProvider({
  savedPost = null,
  mode: initialMode = PostContextMode.add,
  isPrivate: givenIsPrivate = false,
  preFilledPost,
  onDraftCreated = doNothing,
  loading = false,
  error,
  refetchPost = doNothing,
  children,
}: PostContextProviderProps) {
  const [mode, setModeOnly] = useState(initialMode);
  // Has to come before useEditorState, whose initial edits may be restored from this draft. The
  // callbacks use state, dispatch and handleSaved from further down, so they can only run once
  // this render has got past those declarations.
  const draft = useDraft({
    id: savedPost?.id ?? null,
    // Continues a text that was left without enough content for a draft.
    canContinue: (unsaved) =>
      initialMode === PostContextMode.add && !preFilledPost && !canBeSent(null, unsaved),
    // The two callbacks differ in what they tell the merge: here the edits that the server has
    // just answered, in onCheck those that still wait for an answer.
    onSaved: (post, sent) => handleSaved(post as SavedPost, { answered: sent as PostEdits }),
    onCheck: (post, unanswered) => handleSaved(post as SavedPost, { unanswered: unanswered as PostEdits }),
    onDiscarded: (post, fields) => {
      // Read before saved is cleared below. The form is looked up by the saved record first and by
      // state.formId second, so without this copy the editor would lose its form.
      const formId = saved?.form?.id ?? state.formId;
      getState();
      dispatch({
        type: PostContextActionType.changeState,
        // With postId back at null, the next record counts as a new draft and onDraftCreated is
        // called again.
        change: (previous) => ({ ...startOver(previous, post as SavedPost, fields), postId: null, formId }),
      });
      setSaved(null);
    },
  });
  const { queue } = draft.draft;
  // The base is the record that the edits started from, which later tells the member's changes
  // from those of others. Only the composer restores queued edits at once; a post opened for
  // reading does so in setMode. The last argument locks the editor while it starts in view mode.
  const { state, dispatch, getState, flushInputs, addFlush, lock } = useEditorState(() => {
    const edits = { ...getInitialState(savedPost), base: savedPost };
    return initialMode === PostContextMode.add ? restoreEdits(edits, draft.draft, savedPost) : edits;
  }, initialMode === PostContextMode.view);
  // A private post that was left unsaved in the queue reopens as private, even if the prop doesn't
  // say so.
  const [isPrivate, setIsPrivate] = useState(
    () => givenIsPrivate || (!savedPost && queue.getUnsaved()?.kind === 'privatePost'),
  );
  // Works as a pulse: an effect below sets it back to false after it has been rendered as true.
  const [shouldScrollUp, setScrollUp] = useState(savedPost !== null);
  const [postNotificationInfo, setPostNotificationInfo] = useState(defaultPostNotificationInfoState);
  const [notificationOption, setNotificationOption] = useState(NotificationType.notifySubscribedToRoom);

  const [previousIsPrivate, setPreviousIsPrivate] = useState(givenIsPrivate);
  // Setting state while rendering makes React render again before the children see the old value.
  // A value set through setIsPrivate lasts until the prop itself changes.
  if (previousIsPrivate !== givenIsPrivate) {
    setPreviousIsPrivate(givenIsPrivate);
    setIsPrivate(givenIsPrivate);
  }

  const [saved, setSaved] = useState(savedPost);
  /** Shows a newer record of the post, and merges it into the edits. */
  const applyRecord = useCallback(
    (post: SavedPost, saves: Saves) => {
      // Includes the last key press.
      getState();
      dispatch({
        type: PostContextActionType.changeState,
        change: (previous) => ({ ...mergeEdits(previous, post, saves), postId: post.id }),
      });
      setSaved(post);
    },
    [getState, dispatch],
  );
  const handleSaved = (post: SavedPost, saves: Saves) => {
    // A record with id 12 is new while the state holds null or another postId. applyRecord then
    // stores 12, so later saves of this post don't call onDraftCreated.
    const isNew = state.postId !== post.id;
    applyRecord(post, saves);
    if (isNew) onDraftCreated({ post });
  };

  // Lets the callbacks and the layout effect read the current values without depending on them, so
  // that a save doesn't give setMode a new identity.
  const current = useLatest({ saved, draft: draft.draft });
  // The last savedPost prop that was handled. The effect also runs when another dependency
  // changes, and must not apply the same record twice.
  const shownPost = useRef(savedPost);
  const { switchDraft } = draft;
  // A layout effect, so that the previous version never appears as a conflict.
  useLayoutEffect(() => {
    // Read before the ref is overwritten, as the id decides between merging and replacing.
    const { id } = shownPost.current ?? {};
    if (savedPost === shownPost.current) return;
    shownPost.current = savedPost;
    const isComposer = initialMode === PostContextMode.add;
    // Clears only the saved record. The member's edits stay in the state.
    if (!savedPost) setSaved(null);
    else if (savedPost.id !== id) {
      // Edits of the previous post must not be merged into another one, so the whole state is
      // replaced and the new record becomes its base.
      dispatch({
        type: PostContextActionType.changeState,
        change: () => ({ ...getInitialState(savedPost), base: savedPost }),
      });
      setSaved(savedPost);
      switchDraft(savedPost.id);
      setScrollUp(true);
      // The composer stays in add mode and unlocked. Elsewhere, another post opens for reading.
      if (isComposer) return;
      lock(true);
      setModeOnly(PostContextMode.view);
      // After the draft was discarded on another device, the composer starts a new one.
    } else if (!isComposer || (!savedPost.deleted && id === current.current.draft.id))
      applyRecord(savedPost, { unanswered: current.current.draft.unanswered as PostEdits });
  }, [savedPost, initialMode, dispatch, switchDraft, lock, applyRecord, current]);

  const setMode = useCallback(
    (next: PostContextMode) => {
      // Taken from the ref, so a record that arrived after the last render of the caller still
      // becomes the base.
      const { saved: now, draft: stored } = current.current;
      setModeOnly(next);
      lock(next === PostContextMode.view);
      // Going back to reading discards the edits: the content and the room are reset and the queue
      // is dropped.
      if (next === PostContextMode.view) {
        dispatch({ type: PostContextActionType.resetContent });
        dispatch({ type: PostContextActionType.setRoomId, roomId: null });
        void stored.queue.drop();
      }
      // Runs for each mode. The latest saved record becomes the base, so changes that arrived
      // before editing started don't look like conflicts.
      dispatch({
        type: PostContextActionType.changeState,
        change: (previous) => restoreEdits({ ...previous, base: now }, stored, now),
      });
    },
    [dispatch, lock, current],
  );

  // The cached post may be stale. One that is still loading needs no refetch.
  const latest = useLatest({ loading, refetchPost });
  // Reads its inputs through the ref, so a caller that passes a new refetchPost with each render
  // doesn't trigger the two effects below again.
  const refetch = useCallback(() => {
    const { loading: isLoading, refetchPost: ask } = latest.current;
    // The caller's query shows the error.
    if (!isLoading) void Promise.resolve(ask()).catch(doNothing);
  }, [latest]);
  const savedPostId = savedPost?.id;
  // Depends on the id and not on the record, because each refetch can bring a new record and would
  // otherwise start the next one.
  useEffect(() => {
    if (savedPostId !== undefined) refetch();
  }, [savedPostId, refetch]);
  useEffect(() => {
    if (mode === PostContextMode.edit) refetch();
  }, [mode, refetch]);

  // The post page scrolls up when the flag becomes true.
  useEffect(() => {
    if (shouldScrollUp) setScrollUp(false);
  }, [shouldScrollUp]);

  const { data: form } = useForm({ formId: saved?.form?.id ?? state.formId });
  const isPostEdited = useMemo(() => checkIfPostIsEdited({ state, saved, form }), [state, saved, form]);

  // A room picked in the editor takes precedence over the saved one. 0 stands for no room.
  const isAdmin = useIsRoomAdmin({ roomId: state.roomId ?? saved?.room?.id ?? 0 });
  // checkForChanges is taken out of the values that are spread into the context, because
  // useValidation needs it.
  const { checkForChanges, ...saving } = usePostDraft({
    draft,
    state,
    getState,
    mode,
    saved,
    form,
    isPrivate,
    preFilledPost,
  });
  const validation = useValidation({ getState, flushInputs, saved, isPrivate, isAdmin, checkForChanges });

  const value: PostContextValue = {
    ...validation,
    ...saving,
    mode,
    setMode,
    state,
    dispatch,
    getState,
    addFlush,
    saved,
    resetSaved: useCallback(() => {
      // Forgets the record and detaches the draft from it, but leaves the edits in the state.
      setSaved(null);
      switchDraft(null);
    }, [switchDraft]),
    preFilledPost,
    resolveConflict: useCallback(
      (name: string, { isNewer }: { isNewer: boolean }) =>
        dispatch({
          type: PostContextActionType.changeState,
          // Without a saved record there is no other version to choose, so the state is returned
          // unchanged.
          change: (previous) =>
            current.current.saved
              ? resolveConflict(previous, current.current.saved, { name, isNewer })
              : previous,
        }),
      [dispatch, current],
    ),
    isPostEdited,
    loading,
    isPrivate,
    setIsPrivate,
    shouldScrollUp,
    setShouldScrollUp: useCallback(() => setScrollUp(true), []),
    postNotificationInfo,
    setPostNotificationInfo,
    notificationOption,
    setNotificationOption,
    notifyPolicy: notificationTypeMap[notificationOption],
    errorFetching: error,
    isAdmin,
  };
  return <PostContext value={value}>{children}</PostContext>;
}
