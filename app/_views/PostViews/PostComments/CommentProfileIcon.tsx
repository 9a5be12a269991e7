import { css } from '@emotion/react';
import { ProfileIcon } from 'app/_components/elements';
import { ProfileOpener } from 'app/_components/elements/ProfileOpener';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import styled from 'app/theme/styled';

/** The author's picture on a small tile. Replies have a second tile behind it. */
export function CommentProfileIcon({ comment, inner }: { comment: PostComment; inner: boolean }) {
  return (
    <StyledTile inner={inner}>
      <ProfileOpener userId={comment.user.id}>
        <ProfileIcon user={comment.user} size={24} />
      </ProfileOpener>
    </StyledTile>
  );
}

const StyledTile = styled('div', { shouldForwardProp: (name) => name !== 'inner' })<{ inner: boolean }>`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 2.25rem;
  height: 2.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  ${({ theme, inner }) =>
    inner &&
    css`
      margin: 0.25rem 0 0 0.25rem;
      box-shadow: -0.25rem -0.25rem ${theme.color.neutral[300]};
    `}
`;
