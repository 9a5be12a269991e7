import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getRecipients, readRecipients } from './recipients';

interface Composer {
  /** Whom a private post goes to. */
  recipients: readonly SearchEntity[];
  setRecipients: (recipients: readonly SearchEntity[]) => void;
  /** The post is on its way, so nothing can be changed. */
  isPublishing: boolean;
  setPublishing: (isPublishing: boolean) => void;
}

const doNothing = () => undefined;

const ComposerContext = createContext<Composer>({
  recipients: [],
  setRecipients: doNothing,
  isPublishing: false,
  setPublishing: doNothing,
});

export const useComposerContext = () => useContext(ComposerContext);

/** Keeps what both tabs of the composer share beside the post itself. */
export function ComposerContextProvider({ children }: { children: ReactNode }) {
  const { saved, preFilledPost, dispatch } = usePostContextState();
  const [recipients, setShownRecipients] = useState(() => getRecipients(saved ?? preFilledPost));
  const [isPublishing, setPublishing] = useState(false);

  const setRecipients = useCallback(
    (chosen: readonly SearchEntity[]) => {
      const { recipientUserIds, recipientEmails } = readRecipients(chosen);
      setShownRecipients([...chosen]);
      dispatch({ type: PostContextActionType.setRecipientUserIds, recipientUserIds });
      dispatch({ type: PostContextActionType.setRecipientEmails, recipientEmails });
    },
    [dispatch],
  );

  // Only once: each save brings the record anew, and it may be older than the member's choice.
  const start = useLatest({ room: (saved ?? preFilledPost)?.room, recipients });
  useEffect(() => {
    const { room, recipients: first } = start.current;
    if (room) dispatch({ type: PostContextActionType.setRoomId, roomId: room.id });
    if (first.length > 0) setRecipients(first);
  }, [start, dispatch, setRecipients]);

  const value = useMemo(
    () => ({ recipients, setRecipients, isPublishing, setPublishing }),
    [recipients, setRecipients, isPublishing],
  );
  return <ComposerContext value={value}>{children}</ComposerContext>;
}
