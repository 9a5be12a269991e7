import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { leaveRoomCreator } from 'app/_actions/roomCreatorActions';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Loader } from 'app/_components/elements/NewLoader';
import { Icon } from 'app/_components/Icon/Icon';
import { SubHeader } from 'app/_components/LegacyLayout';
import type { LegacyState } from 'app/_reducers/reducers';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { RoomEditor } from './Views/RoomEditor';
import { RoomTemplates } from './Views/RoomTemplates';

/** The wizard that makes a room or changes one. `onRetry` loads the room once more. */
export default function RoomCreator({ onRetry }: { onRetry: () => Promise<unknown> }) {
  const { loading, currentView, roomInfo, pageOverride, failure } = useSelector(
    (state: LegacyState) => state.roomCreator,
  );
  // Before the next visit is set up.
  useLayoutEffect(() => leaveRoomCreator, []);
  const isChoosing = currentView === 'main';
  return (
    <StyledPage>
      {loading && <Loader size={150} />}
      {failure && <FailedLoad error={{ message: failure }} onRetry={onRetry} />}
      {!loading && !failure && isChoosing && (
        <>
          <SubHeader icon={<Icon icon={faCirclePlus} />} label={<Translate id="room_creator" />} />
          <RoomTemplates />
        </>
      )}
      {!isChoosing && (
        // What was entered stays as it is during a save, which can fail.
        <StyledContent hidden={loading}>
          <RoomEditor roomInfo={roomInfo} isNew={currentView === 'new_room'} firstPage={pageOverride ?? 1} />
        </StyledContent>
      )}
    </StyledPage>
  );
}

const StyledPage = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledContent = styled.div`
  display: flex;
  flex-direction: column;
  flex: 1;
  min-height: 0;
  &[hidden] {
    display: none;
  }
`;
