/*
 * Lets the member pick the room of a post and keeps two things in step: the room id in the post
 * state and the entity that the picker shows. A choice writes both. If only the id changes, an
 * effect loads the room to show its name. Until the member chooses, the room of the page behind
 * the composer may be filled in.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyRoom } from 'app/graphql/hooks/rooms';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchRoomEntity } from 'app/graphql/hooks/search/utils';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect, useState } from 'react';
import { useChangeLockedRoom } from './useChangeLockedRoom';
import { usePageRoom } from './usePageRoom';

const NO_ROOM: SearchEntity[] = [];
const WHERE_I_MAY_POST = { roomsICanPostIn: 1 };

/** The room picker of a post. Once the post is saved, it opens a dialog to move the post. */
export function RoomAutoComplete() {
  const { state, dispatch, saved, preFilledPost } = usePostContextState();
  const { changeLockedRoom } = useChangeLockedRoom();
  const roomId = state.roomId ?? saved?.room?.id ?? null;
  // A saved room wins over a pre-filled one. A room without a name starts as no selection, and the
  // effect below loads it if its id is known.
  const [shown, setShown] = useState<readonly SearchEntity[]>(() => {
    const room = saved?.room ?? preFilledPost?.room;
    return room?.name ? [getSearchRoomEntity({ ...room, name: room.name })] : NO_ROOM;
  });

  const choose = (entity?: SearchEntity) => {
    const id = entity ? toInteger(entity.typeSpecificProps.id as string) : null;
    setShown(entity ? [entity] : NO_ROOM);
    dispatch({ type: PostContextActionType.setRoomId, roomId: id });
  };
  const endProposals = usePageRoom((room) => choose(getSearchRoomEntity(room)));

  const shownId = toInteger(shown[0]?.typeSpecificProps.id as string);
  // With room 5 in the state and room 3 shown, this is 5, and the effect loads room 5. Once that
  // is shown, it is null again and loading stops.
  const unnamedId = roomId !== null && roomId !== shownId ? roomId : null;
  const { getRoom } = useLazyRoom();
  // Loads the room's name when the room was changed outside this picker, such as by moving the post.
  useEffect(() => {
    if (unnamedId === null) return;
    // The cleanup clears this flag, so a slow response for an earlier room can't replace a later
    // one.
    let isCurrent = true;
    getRoom({ roomId: unnamedId }).then(
      ({ getRoom: room }) => {
        if (isCurrent && room) setShown([getSearchRoomEntity(room)]);
      },
      // Ignores errors: the folder picker loads the same room and shows them.
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [unnamedId, getRoom]);

  return (
    <AsyncSearchAutoComplete
      type={SearchType.room}
      typeSpecificFilters={WHERE_I_MAY_POST}
      label={<Translate id="loop" />}
      value={shown}
      onStateChange={([room]) => {
        // Must happen even if the picker was cleared: a page room that is still loading would
        // otherwise replace the member's choice.
        endProposals();
        choose(room);
      }}
      disabled={state.postId !== null}
      allowChangeOption
      changeOptionCallback={changeLockedRoom}
      padded
    />
  );
}
