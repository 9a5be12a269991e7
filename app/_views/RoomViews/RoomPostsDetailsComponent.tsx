import { Loader } from 'app/_components/elements';
import { UserSettings } from 'app/_components/Profile';
import { PostDetailsComponent } from 'app/_views/PostViews/PostDetailsComponent';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useState } from 'react';
import { DashboardPage } from './DashbboardPages';
import { useRoomDashboardRouting } from './useRoomDashboardRouting';
import { useRoomMemberRouting } from './useRoomMemberRouting';
import { WrongRoomPostDetails } from './WrongRoomPostDetails';

/** The content beside the room's list: the post or member of the URL, or else a dashboard page. */
export function RoomPostsDetailsComponent() {
  const { isValidPostId, postId, roomId } = usePostRouting();
  const { isValidMemberId, userId } = useRoomMemberRouting();
  const { isValidPage } = useRoomDashboardRouting();
  if (isValidPostId) return <RoomPost postId={postId} roomId={roomId} />;
  if (isValidMemberId) return <UserSettings userId={userId} />;
  return isValidPage && <DashboardPage />;
}

/**
 * Shows the new place of a post that was moved to another room. A post that is already open stays, since the member
 * may be writing on it.
 */
function RoomPost({ postId, roomId }: { postId: number; roomId: number }) {
  const { loading, data: post } = usePost({ postId });
  const postRoomId = post?.room?.id;
  const [openId, setOpenId] = useState<number>();
  // A post from the list is cached, so it opens before its details have loaded.
  if (postRoomId === roomId && openId !== postId) setOpenId(postId);
  if (postRoomId === roomId || openId === postId) return <PostDetailsComponent />;
  if (loading) return <Loader isRelative size={30} text={<Translate id="loading_post" />} />;
  if (post?.deleted === false) return <WrongRoomPostDetails post={post} />;
  // The post's own page tells the member that it was deleted.
  return postRoomId === undefined ? <PostDetailsComponent /> : <DashboardPage />;
}
