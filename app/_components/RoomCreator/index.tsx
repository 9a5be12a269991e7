/*
 * Chooses between the templates, the editor and an error from the state in the store. On unmount
 * it runs leaveRoomCreator, which the effect returns as its cleanup and doesn't call on mount.
 */
import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { leaveRoomCreator } from 'app/_actions/roomCreatorActions';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Icon } from 'app/_components/Icon/Icon';
import { SubHeader } from 'app/_components/LegacyLayout';
import { WorkScreen } from 'app/_components/LegacyLayout/WorkScreen';
import type { LegacyState } from 'app/_reducers/reducers';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { RoomEditor } from './Views/RoomEditor';
import { RoomTemplates } from './Views/RoomTemplates';

/** The wizard that creates or edits a room. `onRetry` loads the room again. */
export default function RoomCreator({ onRetry }: { onRetry: () => Promise<unknown> }) {
  const { loading, currentView, roomInfo, pageOverride, failure } = useSelector(
    (state: LegacyState) => state.roomCreator,
  );
  // A layout effect, so that it runs before the next visit starts.
  useLayoutEffect(() => leaveRoomCreator, []);
  // Any view other than main opens the editor; new_room alone marks the room as new.
  const isChoosing = currentView === 'main';
  // The templates wait for loading and give way to a failure, but the editor depends on neither:
  // unmounting it would lose the edits, which live in its own state.
  return (
    <WorkScreen isWaiting={loading}>
      {failure && <FailedLoad error={{ message: failure }} onRetry={onRetry} />}
      {!loading && !failure && isChoosing && (
        <>
          <SubHeader icon={<Icon icon={faCirclePlus} />} label={<Translate id="room_creator" />} />
          <RoomTemplates />
        </>
      )}
      {!isChoosing && (
        <RoomEditor roomInfo={roomInfo} isNew={currentView === 'new_room'} firstPage={pageOverride ?? 1} />
      )}
    </WorkScreen>
  );
}
