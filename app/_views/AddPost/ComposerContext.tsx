/*
 * Provides the recipients and the publishing flag to the composer's tabs. The post context holds
 * recipients only as user ids and email addresses, so this provider keeps the full entities that
 * the picker needs and derives the displayed list from both. A choice goes through setRecipients,
 * which updates the two together.
 */
import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getRecipients, listRecipients, readRecipients } from './recipients';

interface Composer {
  /** The recipients of a private post. */
  recipients: readonly SearchEntity[];
  setRecipients: (recipients: readonly SearchEntity[]) => void;
  /** While publishing, the composer is disabled. */
  isPublishing: boolean;
  setPublishing: (isPublishing: boolean) => void;
}

const doNothing = () => undefined;

/**
 * Without a provider, readers get no recipients and setters that do nothing.
 */
const ComposerContext = createContext<Composer>({
  recipients: [],
  setRecipients: doNothing,
  isPublishing: false,
  setPublishing: doNothing,
});

export const useComposerContext = () => useContext(ComposerContext);

/** Shares state between the tabs of the composer that isn't part of the post. */
export function ComposerContextProvider({ children }: { children: ReactNode }) {
  const { saved, preFilledPost, state, dispatch } = usePostContextState();
  const [chosen, setChosen] = useState<readonly SearchEntity[]>([]);
  const { recipientUserIds, recipientEmails } = state;
  // Recipients can also change on another device.
  const recipients = useMemo(() => {
    const known = getRecipients(saved ?? preFilledPost);
    // With neither list set in the post's state, the recipients of the saved or prefilled post
    // apply.
    if (!recipientUserIds && !recipientEmails) return known;
    return listRecipients({ recipientUserIds, recipientEmails }, [...chosen, ...known]);
  }, [saved, preFilledPost, chosen, recipientUserIds, recipientEmails]);
  const [isPublishing, setPublishing] = useState(false);

  const setRecipients = useCallback(
    (next: readonly SearchEntity[]) => {
      const { recipientUserIds, recipientEmails } = readRecipients(next);
      // The entities are kept because the ids and addresses dispatched below don't carry
      // everything the picker shows.
      setChosen(next);
      dispatch({ type: PostContextActionType.setRecipientUserIds, recipientUserIds });
      dispatch({ type: PostContextActionType.setRecipientEmails, recipientEmails });
    },
    [dispatch],
  );

  // Only on mount: each save returns a new record, which may be older than the member's choice.
  const start = useLatest({ room: (saved ?? preFilledPost)?.room, recipients });
  // Copies the room and recipients of the existing post into the post's state, reading them
  // through the ref so that later saves don't run this again.
  useEffect(() => {
    const { room, recipients: first } = start.current;
    dispatch({
      type: PostContextActionType.changeState,
      // A room already chosen wins: with roomId 7 in the state and a record in room 3, 7 stays.
      // Spreading false or undefined adds nothing, so without first recipients those fields are
      // untouched.
      change: (state) => ({
        ...state,
        ...(room && !state.roomId && { roomId: room.id }),
        ...(first.length > 0 && readRecipients(first)),
      }),
    });
  }, [start, dispatch]);

  const value = useMemo(
    () => ({ recipients, setRecipients, isPublishing, setPublishing }),
    [recipients, setRecipients, isPublishing],
  );
  return <ComposerContext value={value}>{children}</ComposerContext>;
}
