/*
 * Lists the posts from the analytics context as linked rows with their number of views.
 */
import { Section, ShowMoreList, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAnalyticsContext } from './Context';
import { Post } from './shared/rows';

export function MostViewedPosts() {
  const { mostViewedPosts = [] } = useAnalyticsContext().data;
  // Without posts the whole section goes, so no heading stands above an empty list.
  if (mostViewedPosts.length === 0) return null;
  return (
    <Section>
      <StyledLabel id="most_viewed_posts" />
      <ShowMoreList data={mostViewedPosts}>
        {({ items }) => items.map((post) => <Post key={post.id} {...post} />)}
      </ShowMoreList>
    </Section>
  );
}
