/*
 * Renders the approve button and, while the mutation runs, a saving toast. A click sends the
 * mutation through the failure toast's wrapper, and the answer supplies both the room id and the
 * post id for the page that opens next.
 */
import { faThumbsUp } from '@fortawesome/free-regular-svg-icons/faThumbsUp';
import { Button } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useApprovePost } from 'app/graphql/hooks/posts/mutations/useApprovePost';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect, useRef } from 'react';
import { useNavigate } from 'react-router';

/** Approves the post, then opens it in its room. */
export default function ShowApprovalContent({ postId }: { postId: number }) {
  const { approvePost, loading } = useApprovePost({ postId });
  const approvingText = useTranslate({ id: 'approving_post' });
  const toastFailure = useFailureToast();
  const navigate = useNavigate();
  const isMounted = useRef(true);
  useEffect(() => {
    // Set again on each mount, because React's Strict Mode runs the cleanup and then the effect a
    // second time in development. Without this line the ref would stay false there, and an
    // approval would not navigate.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const approve = async () => {
    const { data } = await toastFailure(approvePost());
    // An answer without data or without a post leaves both undefined, so the member stays on the
    // page.
    const { id, room } = data?.approvePost ?? {};
    // Doesn't navigate if the member has left the page in the meantime.
    if (id && room && isMounted.current)
      void navigate(pathTo(routes.roomPost, { roomId: room.id, postId: id }));
  };
  return (
    <>
      <Button
        text={<Translate id="approve_post" />}
        rightIcon={faThumbsUp}
        onClick={() => void approve().catch(() => undefined)}
      />
      {loading && <SavingToast message={`${approvingText}...`} />}
    </>
  );
}
