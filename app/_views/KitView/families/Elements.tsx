import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { faCalendarDays } from '@fortawesome/free-solid-svg-icons/faCalendarDays';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { ContentLoader, Error, Loader, ProfileIcon, UserAvatar } from 'app/_components/elements';
import { TabHeaderCount } from 'app/_components/elements/TabHeaderCount';
import { getSVGData, Icon } from 'app/_components/Icon';
import { useTheme } from 'app/theme';
import { PEOPLE } from '../people';
import { Specimen } from '../Specimen';

export default function Elements() {
  const { color } = useTheme();
  return (
    <>
      <Specimen name="Icons">
        <Icon icon={faBell} />
        <Icon icon={faBell} color={color.primary} />
        <Icon icon={faSpinner} spin />
        <Icon icon={faTrash} label="Delete" onClick={() => undefined} />
        <Icon icon={faTrash} label="Delete" disabled onClick={() => undefined} />
        <img src={getSVGData({ icon: faCalendarDays, color: color.primary })} alt="" width={40} />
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
    </>
  );
}
