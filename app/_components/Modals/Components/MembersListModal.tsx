/*
 * Shows the member list in a legacy dialog box without a button. The room comes from the Redux
 * store, not from props, and the list is left out while no room is set.
 */
import { RoomMembersModalBody } from 'app/_components/Modals/modalBodies/RoomMembersModalBody';
import ModalWrapper from 'app/_components/Modals/NewModalWrapper';
import type { LegacyState } from 'app/_reducers/reducers';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSelector } from 'react-redux';

/** The members of the chat room that the legacy store selects. */
export default function MembersListModal() {
  const roomId = useSelector((state: LegacyState) => state.chatMembers.room_id);
  return (
    <ModalWrapper title={<Translate id="members" />} showButton={false}>
      {roomId && <Members roomId={roomId} />}
    </ModalWrapper>
  );
}

/**
 * Kept separate because the admin hook needs a room id, and a hook can't be called conditionally.
 */
function Members({ roomId }: { roomId: number }) {
  return <RoomMembersModalBody roomId={roomId} isRoomAdmin={useIsRoomAdmin({ roomId })} />;
}
