import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useEffect, useState } from 'react';
import { AddNewComment } from './AddNewComment';
import { useCommentsNavigation, useCommentsTarget } from './CommentsNavigationContext';
import { useGlobalCommentContext } from './GlobalCommentContext';
import { useComposer } from './GlobalCommentContext/useComposer';
import { useNearScreen } from './NearScreenContext';

/** The composer at the end of the thread, unless it stands under a comment or one is being edited. */
export function ThreadComposer({ isClosed, isThreadHere }: { isClosed: boolean; isThreadHere: boolean }) {
  const { activeCommentId } = useGlobalCommentContext();
  const composer = useComposer();
  const { ref, isNear } = useNearScreen();
  const [wasNear, setWasNear] = useState(false);
  if (isNear && !wasNear) setWasNear(true);

  // Its editor is heavy, so it comes only once the member gets near it, or wants to write.
  const isDrawn = wasNear || composer.wasMoved || composer.hasContent;
  // An answer that the member began another day may stand far up in the thread.
  const isFarAnswer = composer.isTakenUp && composer.parentId !== null;
  useCommentsTarget(() => composer.moveTo(null), isFarAnswer || (activeCommentId === null && !isDrawn));

  // The comments have come in above what the member is writing.
  const { scrollIntoView } = useCommentsNavigation();
  const latest = useLatest({ composer, scrollIntoView });
  useEffect(() => {
    if (isThreadHere && latest.current.composer.wasMoved) latest.current.scrollIntoView();
  }, [isThreadHere, latest]);

  // What was written before the comments were closed stays, so that it can be copied.
  if (activeCommentId !== null || (isClosed && !composer.hasContent)) return null;
  // Until then nobody knows how far down it will be; whoever wants to write doesn't wait for that.
  if (!isThreadHere && !composer.wasMoved) return null;
  return (
    <div ref={ref}>
      {isDrawn ? (
        <AddNewComment />
      ) : (
        <StyledPlace type="button" onClick={() => composer.moveTo(null)}>
          <Translate id="type_your_comment" />
        </StyledPlace>
      )}
    </div>
  );
}

/** As high as the composer. */
const StyledPlace = styled.button`
  width: 100%;
  height: 22.5rem;
  border: none;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
`;
