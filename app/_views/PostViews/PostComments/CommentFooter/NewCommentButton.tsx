/*
 * Renders a button that sets the comment's mode to add, and whose icon, text and accessible name
 * depend on whether there are published replies.
 */
import { faComment } from '@fortawesome/free-regular-svg-icons/faComment';
import { faComments } from '@fortawesome/free-regular-svg-icons/faComments';
import { StyledContainer, WidgetButton } from 'app/_components/Buttons/WidgetBox';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ModeTypes, useOwnComment } from 'app/_views/PostViews/PostComments/CommentContext';

/** Starts a reply to the comment. Shows the number of replies. */
export function NewCommentButton() {
  const { saved, setCommentMode } = useOwnComment();
  const [firstName = ''] = saved.user.displayName.split(' ');
  const label = `Reply to ${firstName}`;
  // Drafts don't count: two published replies and one draft give 2. With 0, the label takes the
  // place of the number, so the button needs no separate `aria-label`.
  const replies = saved.comments?.filter(({ draft }) => !draft).length ?? 0;
  return (
    <StyledContainer>
      <WidgetButton
        type="button"
        title={label}
        aria-label={replies ? `${label}, ${replies}` : undefined}
        onClick={() => setCommentMode(ModeTypes.add)}
      >
        <Glyph icon={replies ? faComments : faComment} />
        {replies || label}
      </WidgetButton>
    </StyledContainer>
  );
}
