/*
 * Builds three tabs about one member and hands them to the shared tab header. Each tab carries its
 * own list element, which receives the member's id, so this component loads nothing itself.
 */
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
  // Rooms and courses share one list component and differ just in the type, which the rooms tab
  // leaves out. The handlers do nothing, so a click changes the tab without navigating.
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

/**
 * The data-panel attribute is set by the components inside, so this rule stops working if it is
 * renamed there.
 */
const StyledLists = styled.div`
  /* Lets the profile scroll while the pointer is over a list: the list's panel is as high as its rows and can't
     scroll. */
  [data-panel] {
    overscroll-behavior-y: auto;
  }
`;
