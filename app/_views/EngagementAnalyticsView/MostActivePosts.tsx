/*
 * Lists the most active posts of the shared report with their views and comments. Entries without
 * content are dropped first, which is why the mapping can read the title and ID without checks. An
 * absent list counts as empty.
 */
import { faFileLines } from '@fortawesome/free-regular-svg-icons/faFileLines';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { ActivityTable } from './ActivityTable';
import { useAppAnalyticsContext } from './AppAnalyticContext';

export function MostActivePosts() {
  const { activePosts } = useAppAnalyticsContext().data;
  // Leaves out deleted posts.
  const known = (activePosts ?? []).filter(({ post }) => post?.content);
  // Titles are decoded because React prints text literally and would show the entities. The counts
  // must follow the order of the headings below.
  const rows = known.map(({ post, views, commentCount }) => ({
    id: post.id,
    name: decodeEntities(post.content.title),
    counts: [views, commentCount],
    href: pathTo(routes.roomPost, { roomId: post.room?.id ?? 0, postId: post.id }),
  }));
  return (
    <Section>
      <StyledLabel id="most_active_posts" />
      <ActivityTable headings={['post', 'views', 'comments']} icon={faFileLines} rows={rows} />
    </Section>
  );
}
