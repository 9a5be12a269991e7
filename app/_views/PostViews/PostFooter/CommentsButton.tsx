/*
 * Shows how many comments a post has and, on a click, scrolls by way of the comments navigation
 * context. Without comments, the translated label takes the place of the number.
 */
import { faComment } from '@fortawesome/free-regular-svg-icons/faComment';
import { StyledContainer, WidgetButton } from 'app/_components/Buttons/WidgetBox';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useCommentsNavigation } from 'app/_views/PostViews/PostComments/CommentsNavigationContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

/** Scrolls to the place where the member can write a comment. */
export function CommentsButton({ totalComments }: { totalComments: number }) {
  const { scrollIntoView } = useCommentsNavigation();
  const label = useTranslate({ id: 'comment' });
  // A number alone would say little to a screen reader, so 3 comments are announced as the label
  // followed by ", 3". 0 is falsy and gives the label alone.
  const name = totalComments ? `${label}, ${totalComments}` : label;
  return (
    <StyledContainer>
      <WidgetButton type="button" title={label} aria-label={name} onClick={scrollIntoView}>
        <Glyph icon={faComment} />
        {totalComments || label}
      </WidgetButton>
    </StyledContainer>
  );
}
