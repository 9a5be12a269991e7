/*
 * Wraps the publish control for posts in rooms: after publishing, it refreshes the lists of the
 * room and of home, then navigates to the post.
 */
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useRefreshLists } from 'app/_views/PostViews/useRefreshLists';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { useNavigate } from 'react-router';
import { PublishControl } from './PublishControl';

/** Publishes the post in its room, then opens it there. */
export function PublishButton() {
  const refreshLists = useRefreshLists();
  const navigate = useNavigate();
  return (
    <PublishControl
      onSuccess={({ postId, roomId }) => {
        refreshLists(getListKey('rooms', roomId), 'home');
        // Without a roomId, the post opens at its own path instead of inside a room.
        void navigate(roomId ? pathTo(routes.roomPost, { roomId, postId }) : pathTo(routes.post, { postId }));
      }}
    />
  );
}
