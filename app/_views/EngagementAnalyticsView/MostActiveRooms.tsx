/*
 * Lists the most active rooms of the shared report with their views and posts. Entries without a
 * room are dropped before the mapping, which reads the room's fields unchecked. Each row links to
 * the room's details page.
 */
import { faTowerBroadcast } from '@fortawesome/free-solid-svg-icons/faTowerBroadcast';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { sizedPicture } from 'app/_helpers/sizedPicture';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import styled from 'app/theme/styled';
import { ActivityTable } from './ActivityTable';
import { useAppAnalyticsContext } from './AppAnalyticContext';

/**
 * The side of the picture in CSS pixels. The file is requested at twice this size, 80 by 80, to
 * stay sharp on dense screens.
 */
const PICTURE = 40;

export function MostActiveRooms() {
  const { activeRooms } = useAppAnalyticsContext().data;
  // Leaves out deleted rooms.
  const known = (activeRooms ?? []).filter(({ room }) => room);
  // A room without an icon URL gets a falsy picture, for which the table shows its own icon.
  const rows = known.map(({ room, views, postCount }) => ({
    id: room.id,
    name: room.name,
    picture: room.iconUrl && (
      <StyledPicture
        src={sizedPicture(room.iconUrl, { width: 2 * PICTURE, height: 2 * PICTURE, crop: true })}
        alt=""
        width={PICTURE}
        height={PICTURE}
      />
    ),
    counts: [views, postCount],
    href: `${pathTo(routes.room, { roomId: room.id })}/details`,
  }));
  return (
    <Section>
      <StyledLabel id="most_active_rooms" />
      <ActivityTable headings={['room', 'views', 'posts']} icon={faTowerBroadcast} rows={rows} />
    </Section>
  );
}

const StyledPicture = styled.img`
  border-radius: 0.375rem;
  object-fit: cover;
`;
