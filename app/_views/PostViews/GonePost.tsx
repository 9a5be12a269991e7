import { Error as ErrorBox } from 'app/_components/elements';
import { routes } from 'app/_helpers/router/routes';
import { toInteger } from 'app/_helpers/toInteger';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { useLeavePost } from './useLeavePost';

interface GonePostProps {
  postId: number;
  /** Whether the post was deleted. Otherwise, the member may not see it. */
  isDeleted: boolean;
}

/** Tells the member that the post isn't available, and leaves its page. In a dialog, it only shows the message. */
export function GonePost({ postId, isDeleted }: GonePostProps) {
  const text = useTranslate({ id: isDeleted ? 'post_deleted' : 'err_removed' });
  const isPage = toInteger(useRouteParams().postId) === postId;
  const leavePost = useLeavePost();
  const navigate = useNavigate();
  const { enqueueSnackbar } = useSnackbar();
  useEffect(() => {
    if (!isPage) return;
    enqueueSnackbar(text, { preventDuplicate: true });
    if (isDeleted) leavePost(postId, { replace: true });
    else void navigate(routes.explicitHome, { replace: true });
  }, [isPage, isDeleted, postId, text, leavePost, navigate, enqueueSnackbar]);
  return isPage ? null : <ErrorBox error={{ message: text }} />;
}
