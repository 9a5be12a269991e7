import { AdminLevel } from '__generated__/globalTypes';
import { useForm } from 'app/graphql/hooks/forms';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { getInitialState } from './reducer';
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
import { NO_POST, PostContext, type PostContextValue } from './usePostContextState';
import { useValidation } from './useValidation';

const ADMIN_LEVELS: readonly unknown[] = [AdminLevel.app, AdminLevel.super];

interface PostContextProviderProps {
  /** The post that is shown, or the draft that is taken up again. */
  savedPost?: SavedPost | null;
  /** At first; the post page changes it by itself. */
  mode?: PostContextMode;
  isPrivate?: boolean;
  preFilledPost?: PreFilledPost;
  loading?: boolean;
  error?: Error;
  refetchPost?: () => unknown;
  children: ReactNode;
}

const doNothing = () => undefined;

/** Holds one post while it is written, read or changed. */
export function PostContextProvider({
  savedPost = null,
  mode: initialMode = PostContextMode.add,
  isPrivate: givenIsPrivate = false,
  preFilledPost,
  loading = false,
  error,
  refetchPost = doNothing,
  children,
}: PostContextProviderProps) {
  const { data: user } = useUser();
  const { state, dispatch, getState, addFlush } = useEditorState(() => getInitialState(savedPost));
  const [mode, setModeOnly] = useState(initialMode);
  const [isPrivate, setIsPrivate] = useState(givenIsPrivate);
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

  const setMode = useCallback(
    (next: PostContextMode) => {
      setModeOnly(next);
      if (next === PostContextMode.view) dispatch({ type: PostContextActionType.resetContent });
    },
    [dispatch],
  );

  const savedPostId = savedPost?.id;
  const [shownPostId, setShownPostId] = useState(savedPostId);
  useEffect(() => {
    if (savedPostId === undefined || savedPostId === shownPostId) return;
    setShownPostId(savedPostId);
    dispatch({ type: PostContextActionType.setPostId, postId: savedPostId });
    dispatch({ type: PostContextActionType.resetContent });
    setScrollUp(true);
    setModeOnly((current) => (current === PostContextMode.edit ? PostContextMode.view : current));
  }, [savedPostId, shownPostId, dispatch]);

  useEffect(() => {
    if (mode === PostContextMode.edit) refetchPost();
  }, [mode, refetchPost]);

  // The post page scrolls when the flag rises.
  useEffect(() => {
    if (shouldScrollUp) setScrollUp(false);
  }, [shouldScrollUp]);

  const { data: form } = useForm({ formId: saved?.form?.id ?? state.formId });
  const isPostEdited = useMemo(() => checkIfPostIsEdited({ state, saved, form }), [state, saved, form]);

  const roomId = state.roomId ?? saved?.room?.id;
  const isAdmin = Boolean(
    user && ((roomId && user.roomsIdsAdminOf?.includes(roomId)) || ADMIN_LEVELS.includes(user.adminLevel)),
  );
  const validation = useValidation({ getState, saved, isPrivate, isAdmin });

  const value: PostContextValue = {
    ...NO_POST,
    ...validation,
    mode,
    setMode,
    state,
    dispatch,
    getState,
    addFlush,
    saved,
    resetSaved: useCallback(() => setSaved(null), []),
    preFilledPost,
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
