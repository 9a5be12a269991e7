import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { PostList } from 'app/_views/ListViews/ListTypes/PostList';
import { SharedRoomList } from 'app/_views/ListViews/ListTypes/SharedRoomList';
import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import { RoomListType } from 'app/graphql/hooks/rooms/query/useRoomList';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** These tabs have no URLs. */
const stayHere = () => undefined;

/** The member's rooms, attended events and completed courses. */
export function ProfileLists({ userId }: { userId: number }) {
  const tabs = [
    {
      id: 'room-membership',
      label: <Translate id="profile_loop_membership" />,
      component: <SharedRoomList userId={userId} />,
      onClick: stayHere,
    },
    {
      id: 'attended-events',
      label: <Translate id="events_attended" />,
      component: <PostList type={PostListType.attendedEvents} id={userId} />,
      onClick: stayHere,
    },
    {
      id: 'completed-courses',
      label: <Translate id="training_badges" />,
      component: <SharedRoomList userId={userId} type={RoomListType.completedCourses} />,
      onClick: stayHere,
    },
  ];
  return (
    <StyledLists>
      <ScrollAdjustableTabHeader tertiary tabs={tabs} />
    </StyledLists>
  );
}

const StyledLists = styled.div`
  /* The profile scrolls them. Their panel, as high as its rows, would keep that from the wheel and the finger. */
  [data-panel] {
    overscroll-behavior-y: auto;
  }
`;
