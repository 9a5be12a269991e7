import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useNavigate } from 'react-router';
import { PublishControl } from './PublishControl';

/** Publishes the post in its room, then opens it there. */
export function PublishButton() {
  const { setShouldRefetchList } = useSplitPaneContext();
  const lists = usePostListRefetchContext();
  const navigate = useNavigate();
  return (
    <PublishControl
      onSuccess={({ postId, roomId }) => {
        setShouldRefetchList(true);
        lists?.setShouldRefetchPostList([
          { key: getListKey('rooms', roomId), shouldRefetch: true },
          { key: 'home', shouldRefetch: true },
        ]);
        void navigate(roomId ? pathTo(routes.roomPost, { roomId, postId }) : pathTo(routes.post, { postId }));
      }}
    />
  );
}
