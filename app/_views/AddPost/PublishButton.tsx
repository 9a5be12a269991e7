import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useNavigate } from 'react-router';
import { PublishControl } from './PublishControl';

/** Publishes the post in its room and opens it there. */
export function PublishButton() {
  const { setShouldRefetchList } = useSplitPaneContext();
  const lists = usePostListRefetchContext();
  const navigate = useNavigate();
  return (
    <PublishControl
      onSuccess={({ postId, roomId }) => {
        setShouldRefetchList(true);
        lists?.setShouldRefetchPostList([
          { key: `rooms-${roomId}`, shouldRefetch: true },
          { key: 'home', shouldRefetch: true },
        ]);
        void navigate(`/rooms/${roomId}/posts/${postId}`);
      }}
    />
  );
}
