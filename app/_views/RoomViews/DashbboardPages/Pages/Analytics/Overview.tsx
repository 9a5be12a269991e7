/*
 * Shows the numbers of posts, comments and attachments from the analytics context, each as 0 until
 * the data has it.
 */
import { Figures } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAnalyticsContext } from './Context';

export function Overview() {
  const { postsCount = 0, commentsCount = 0, attachmentsCount = 0 } = useAnalyticsContext().data;
  const counts = { posts: postsCount, comments: commentsCount, attachments: attachmentsCount };
  return <Figures labelId="overview" counts={counts} />;
}
