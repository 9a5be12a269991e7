import { toInteger } from 'app/_helpers/toInteger';
import { useCreatePostCommentDraft } from 'app/graphql/hooks/posts/mutations/useCreatePostCommentDraft';
import { usePublishPostComment } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import { usePostComments } from 'app/graphql/hooks/posts/query/usePostComments';
import { usePostCommentPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostCommentPublishedSubscription';
import { useRouteParams } from 'app/navigation/routeParams';
import { useState } from 'react';

export function PostDetailsComponent({ postId }: { postId?: number }) {
  const routePostId = toInteger(useRouteParams().postId);
  return <Post key={postId ?? routePostId} postId={postId ?? routePostId} />;
}

function Post({ postId }: { postId: number }) {
  const { data: post } = usePost({ postId });
  const { data: comments } = usePostComments({ postId });
  usePostCommentPublishedSubscription({ postId });
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { publishPostComment } = usePublishPostComment();
  const [text, setText] = useState('');
  const send = async () => {
    const content = { body: text };
    const draft = await createPostCommentDraft({ postId, content });
    if (draft) await publishPostComment({ commentId: draft.id, content });
    setText('');
  };
  return (
    <div>
      <h1>{post?.content.title}</h1>
      <p>{post?.totalComments} comments</p>
      <ul>
        {comments.map((comment) => (
          <li key={comment.id}>
            {comment.user.displayName}: {comment.content.body}
          </li>
        ))}
      </ul>
      <textarea aria-label="Comment" value={text} onChange={(event) => setText(event.target.value)} />
      <button type="button" onClick={() => void send()}>
        Send
      </button>
    </div>
  );
}
