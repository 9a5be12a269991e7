import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';
import { AddNewComment } from './AddNewComment';
import { useCommentsNavigation, useCommentsTarget } from './CommentsNavigationContext';
import { useGlobalCommentContext } from './GlobalCommentContext';
import { useComposer } from './GlobalCommentContext/useComposer';
import { useNearScreen } from './NearScreenContext';

/** The composer at the end of the thread. Hidden while the member replies to a comment or edits one. */
export function ThreadComposer({ isClosed, isThreadHere }: { isClosed: boolean; isThreadHere: boolean }) {
  const { activeCommentId } = useGlobalCommentContext();
  const composer = useComposer();
  const { ref, isNear } = useNearScreen();
  const [wasNear, setWasNear] = useState(false);
  if (isNear && !wasNear) setWasNear(true);

  // The editor is heavy, so it renders only when the member scrolls near it or wants to write.
  const isRendered = wasNear || composer.wasMoved || composer.hasContent;
  // A reply from an earlier visit may be far up in the thread, so the comment buttons move the composer to the end.
  const isFarReply = composer.isResumed && composer.parentId !== null;
  useCommentsTarget(() => composer.moveTo(null), isFarReply || (activeCommentId === null && !isRendered));

  // Scrolls back to the composer after the comments have loaded above it.
  const { scrollIntoView } = useCommentsNavigation();
  const latest = useLatest({ composer, scrollIntoView });
  useEffect(() => {
    if (isThreadHere && latest.current.composer.wasMoved) latest.current.scrollIntoView();
  }, [isThreadHere, latest]);

  // If comments are turned off, the composer stays while it contains text, so that the text can be copied.
  if (activeCommentId !== null || (isClosed && !composer.hasContent)) return null;
  // Waits for the comments, which would push the composer down, unless the member already wants to write.
  if (!isThreadHere && !composer.wasMoved) return null;
  return (
    <div ref={ref}>
      {isRendered ? (
        <AddNewComment />
      ) : (
        <StyledPlace type="button" onClick={() => composer.moveTo(null)}>
          <Translate id="type_your_comment" />
        </StyledPlace>
      )}
    </div>
  );
}

/** As high as the composer that replaces it. */
const StyledPlace = styled.button`
  width: 100%;
  height: 22.5rem;
  border: none;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
`;
