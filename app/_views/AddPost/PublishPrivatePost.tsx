/*
 * Shows the publish control of a private post and blocks it while there is no recipient or one
 * can't be reached. The recipients come from the composer context, the saving flag from the post
 * context. After publishing, the list of private posts is refreshed and the router opens the post.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useRefreshLists } from 'app/_views/PostViews/useRefreshLists';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useNavigate } from 'react-router';
import { useComposerContext } from './ComposerContext';
import { PublishControl } from './PublishControl';
import { looksLikeEmail } from './recipients';

/** Sends the post to its recipients, then opens it. */
export function PublishPrivatePost() {
  const { savingDraft } = usePostContextState();
  const { recipients } = useComposerContext();
  const refreshLists = useRefreshLists();
  const navigate = useNavigate();
  return (
    <PublishControl
      disabled={savingDraft}
      obstacle={findObstacle(recipients)}
      onSuccess={({ postId }) => {
        refreshLists('privatePosts');
        void navigate(pathTo(routes.privatePost, { postId }));
      }}
    />
  );
}

function findObstacle(recipients: readonly SearchEntity[]) {
  if (recipients.length === 0) return 'recipients_required';
  // Entries of other types pass whatever their label is. Among the unknown ones, 'a@b' passes,
  // while 'harbour' has no @ and blocks publishing.
  const isUnreachable = ({ type, label }: SearchEntity) => type === 'unknown' && !looksLikeEmail(label);
  return recipients.some(isUnreachable) ? 'recipient_unreachable' : undefined;
}
