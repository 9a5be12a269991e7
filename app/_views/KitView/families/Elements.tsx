/*
 * Displays the small building blocks of the interface, such as icons, avatars, loaders, counts,
 * messages and resize grips. The examples mostly pass literal props to show sizes and states next
 * to each other. Two things come from the running app instead: the theme's accent color and the
 * signed-in user, whose icon shows live presence.
 */
import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { faCalendarDays } from '@fortawesome/free-solid-svg-icons/faCalendarDays';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { ContentLoader, Error, Loader, ProfileIcon, UserAvatar } from 'app/_components/elements';
import LiveProfileIcon from 'app/_components/elements/LiveProfileIcon';
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { TabHeaderCount } from 'app/_components/elements/TabHeaderCount';
import { getSVGData, Icon } from 'app/_components/Icon';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { RightDrawerHandle, RightHandle, SidebarRightHandle } from 'app/_components/Resize/resizeHandles';
import { PEOPLE } from 'app/_views/KitView/people';
import { Specimen } from 'app/_views/KitView/Specimen';
import { OnlinePresenceContextProvider } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useTheme } from 'app/theme';
import styled from 'app/theme/styled';

export default function Elements() {
  // Read in script because the color is needed as a prop value, outside any styled component.
  const { color } = useTheme();
  // Undefined until the user has loaded; the live icon is left out until then, while its provider
  // is mounted from the start.
  const { data: me } = useUser();
  // The calendar icon is drawn as an image, which cannot inherit color from the page, so the
  // accent color goes into its data; its empty alt text marks it as decorative. Of the two trash
  // icons, the second has the same handler but is disabled. The last avatar points to a picture
  // path meant to be missing, next to people from the shared sample list. Profile icons vary size
  // and presence: the second shows the status without isOnline, so it stands for someone offline.
  // The progress bar is at 1 of 3.
  return (
    <>
      <Specimen name="Icons">
        <Icon icon={faBell} />
        <Icon icon={faBell} color={color.accentText} />
        <Icon icon={faSpinner} spin />
        <Icon icon={faTrash} label="Delete" onClick={() => undefined} />
        <Icon icon={faTrash} label="Delete" disabled onClick={() => undefined} />
        <img src={getSVGData({ icon: faCalendarDays, color: color.accentText })} alt="" width={40} />
      </Specimen>
      <Specimen name="Avatars">
        {PEOPLE.map((person) => (
          <UserAvatar key={person.id} user={person} />
        ))}
        <UserAvatar user={{ displayName: 'Lost Picture', avatarSrc: '/lost.jpg' }} />
      </Specimen>
      <Specimen name="Profile icons">
        <ProfileIcon user={PEOPLE[0]} showOnlineStatus isOnline />
        <ProfileIcon user={PEOPLE[1]} showOnlineStatus />
        <ProfileIcon user={PEOPLE[0]} showOnlineStatus isOnline size={25} />
        <ProfileIcon user={PEOPLE[4]} size={80} showOnlineStatus isOnline />
      </Specimen>
      <Specimen name="Live presence">
        <OnlinePresenceContextProvider>{me && <LiveProfileIcon user={me} />}</OnlinePresenceContextProvider>
      </Specimen>
      <Specimen name="Loader">
        <Loader isRelative size={50} text="Loading the members" />
        <Loader isRelative size={80} />
      </Specimen>
      <Specimen name="Placeholders">
        <ContentLoader />
        <ContentLoader width="6rem" secondary />
      </Specimen>
      <Specimen name="Counts">
        <TabHeaderCount>{3}</TabHeaderCount>
        <TabHeaderCount selected>{12}</TabHeaderCount>
      </Specimen>
      <Specimen name="Error">
        <Error error={{ message: 'The members could not be loaded.' }} />
      </Specimen>
      <Specimen name="Empty list">
        <NoItemsInList />
      </Specimen>
      <Specimen name="Progress">
        <StyledPane>
          <ProgressBar labelId="smart_tasks_completed" completed={1} total={3} />
        </StyledPane>
      </Specimen>
      <Specimen name="Grips">
        <StyledPane tabIndex={-1}>
          <RightHandle tabIndex={0} />
        </StyledPane>
        <StyledPane>
          <RightDrawerHandle overlapWidth={50} />
        </StyledPane>
        <StyledPane>
          <SidebarRightHandle />
        </StyledPane>
      </Specimen>
    </>
  );
}

/**
 * Gives the grips a box with a visible edge and a definite height. The relative position keeps
 * absolutely positioned children within reach of this box instead of a more distant ancestor. The
 * first pane also has a tabIndex of -1, so it can take focus by script or click but is skipped by
 * the Tab key, while the grip inside it is reachable.
 */
const StyledPane = styled.div`
  position: relative;
  width: 12rem;
  height: 6rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;
