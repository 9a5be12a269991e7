/*
 * Lays out one comment: a header with the author and the times, and below it either the edit form
 * or the content with its footer. The comment and its mode come from the comment context instead
 * of props, so the card depends on a provider above it.
 */
import { PostTimestamps } from 'app/_views/PostViews/PostHeader/PostTimestamps';
import { UserDisplayName } from 'app/_views/PostViews/PostHeader/UserDisplayName';
import styled from 'app/theme/styled';
import { CommentContentEditMode } from './CommentContentEditMode';
import { CommentContentViewMode } from './CommentContentViewMode';
import { ModeTypes, useOwnComment } from './CommentContext';
import { CommentFooter } from './CommentFooter';
import { CommentMoreButton } from './CommentMoreButton';
import { CommentProfileIcon } from './CommentProfileIcon';

/** A comment without its replies. */
export function CommentCard({ inner }: { inner: boolean }) {
  // Only `edit` replaces the content. In `add` mode the comment stays readable, and the composer
  // for the reply is rendered outside this card, among the replies.
  const { saved, mode } = useOwnComment();
  return (
    <StyledCard>
      <StyledHeader>
        <CommentProfileIcon comment={saved} inner={inner} />
        <StyledLines>
          <UserDisplayName user={saved.user} />
          <PostTimestamps createdTimestamp={saved.createdTimestamp} editedTimestamp={saved.editedTimestamp} />
        </StyledLines>
        <CommentMoreButton />
      </StyledHeader>
      {mode === ModeTypes.edit ? (
        <CommentContentEditMode />
      ) : (
        <>
          <CommentContentViewMode />
          <CommentFooter />
        </>
      )}
    </StyledCard>
  );
}

const StyledCard = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding: 0.75rem;
`;

const StyledHeader = styled.header`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

/**
 * `min-width: 0` lets this column become narrower than its content, so that a long name doesn't
 * push the button beside it out of the card.
 */
const StyledLines = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  align-items: flex-start;
  min-width: 0;
`;
