import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useForm } from 'app/graphql/hooks/forms';
import { canBeSent, type DraftInput, isOfComment } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms/query/useIsRoomAdmin';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { settleDestination } from './destination';
import { getInitialState } from './reducer';
import {
  defaultPostNotificationInfoState,
  type EditorState,
  NotificationType,
  notificationTypeMap,
  type PostContent,
  PostContextActionType,
  PostContextMode,
  type PreFilledPost,
  type SavedPost,
} from './types';
import { useBase } from './useBase';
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
  const draft = useDraft({
    id: savedPost?.id ?? null,
    // An unsaved text that didn't have enough content for a draft.
    takes: (unsaved) => initialMode === PostContextMode.add && !preFilledPost && !canBeSent(null, unsaved),
    onSaved: (post, sent) => {
      dispatch({
        type: PostContextActionType.changeDestination,
        change: (held) => settleDestination(held, sent),
      });
      takeSaved(post as SavedPost, sent.content as PostContent);
    },
    onFound: (post, _names, arrived) => takeSaved(post as SavedPost, arrived),
  });
  const { queue } = draft.draft;
  const { state, dispatch, getState, flushInputs, addFlush, lock } = useEditorState(
    () => ({
      ...getInitialState(savedPost),
      ...(initialMode === PostContextMode.add && readEdits(queue.getUnsaved())),
    }),
    initialMode === PostContextMode.view,
  );
  const [isPrivate, setIsPrivate] = useState(
    () => givenIsPrivate || (!savedPost && queue.getUnsaved()?.kind === 'privatePost'),
  );
  const [shouldScrollUp, setScrollUp] = useState(savedPost !== null);
  const [postNotificationInfo, setPostNotificationInfo] = useState(defaultPostNotificationInfoState);
  const [notificationOption, setNotificationOption] = useState(NotificationType.notifySubscribedToRoom);

  const [given, setGiven] = useState({ savedPost, givenIsPrivate });
  const [saved, setSaved] = useState(savedPost);
  if (given.savedPost !== savedPost || given.givenIsPrivate !== givenIsPrivate) {
    setGiven({ savedPost, givenIsPrivate });
    if (given.savedPost !== savedPost) setSaved(savedPost);
    if (given.givenIsPrivate !== givenIsPrivate) setIsPrivate(givenIsPrivate);
  }

  const takeSaved = (post: SavedPost, changes: PostContent) => {
    acceptSaved(post, changes);
    setSaved(post);
    if (state.postId === post.id) return;
    dispatch({ type: PostContextActionType.setPostId, postId: post.id });
    onDraftCreated({ post });
  };

  const { base, startFrom, acceptSaved, chooseText } = useBase({
    saved,
    keptBase: initialMode === PostContextMode.add ? readBase(queue.getUnsaved()) : undefined,
    isSaving: draft.status.isSaving,
    getState,
    dispatch,
  });

  const setMode = useCallback(
    (next: PostContextMode) => {
      setModeOnly(next);
      lock(next === PostContextMode.view);
      if (next === PostContextMode.view) {
        dispatch({ type: PostContextActionType.resetContent });
        dispatch({ type: PostContextActionType.setRoomId, roomId: null });
        void queue.drop();
        startFrom();
      } else {
        const kept = queue.getUnsaved();
        const { content } = readEdits(kept);
        if (content) dispatch({ type: PostContextActionType.updateContent, contentUpdates: content });
        startFrom(readBase(kept));
      }
    },
    [dispatch, lock, queue, startFrom],
  );

  const savedPostId = savedPost?.id;
  const [shownPostId, setShownPostId] = useState(savedPostId);
  useEffect(() => {
    if (savedPostId === undefined || savedPostId === shownPostId) return;
    setShownPostId(savedPostId);
    dispatch({ type: PostContextActionType.setPostId, postId: savedPostId });
    dispatch({ type: PostContextActionType.resetContent });
    draft.begin(savedPostId);
    setScrollUp(true);
    if (initialMode === PostContextMode.add) return;
    lock(true);
    setModeOnly(PostContextMode.view);
  }, [savedPostId, shownPostId, initialMode, dispatch, lock, draft.begin]);

  // The cached post may be stale. One that is still loading needs no refetch.
  const latest = useLatest({ loading, refetchPost });
  const refetch = useCallback(() => {
    const { loading: isOnItsWay, refetchPost: ask } = latest.current;
    // The caller's query shows the error.
    if (!isOnItsWay) void Promise.resolve(ask()).catch(doNothing);
  }, [latest]);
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

  const isAdmin = useIsRoomAdmin({ roomId: state.roomId ?? saved?.room?.id ?? 0 });
  const { catchUp, ...saving } = usePostDraft({
    draft,
    state,
    getState,
    mode,
    saved,
    base,
    form,
    isPrivate,
    preFilledPost,
  });
  const validation = useValidation({ getState, flushInputs, saved, isPrivate, isAdmin, catchUp });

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
      setSaved(null);
      draft.begin(null);
    }, [draft.begin]),
    preFilledPost,
    base,
    chooseText,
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

/** The content that the edits are based on. */
function readBase(unsaved?: DraftInput) {
  return unsaved && !isOfComment(unsaved) ? (unsaved.base as SavedPost['content']) : undefined;
}

/** The unsaved edits from the device. */
function readEdits(unsaved?: DraftInput): Partial<EditorState> {
  if (!unsaved || isOfComment(unsaved)) return {};
  const { content, ...edits } = unsaved;
  const { recipientUserIds, recipientEmails, changedRecipients } = edits as Partial<EditorState>;
  return {
    content: content as PostContent,
    ...(recipientUserIds && { recipientUserIds }),
    ...(recipientEmails && { recipientEmails }),
    ...(changedRecipients && { changedRecipients }),
  };
}
