/*
 * Shows a card that says that a post has moved, with a link to where it can be found. RoomPost
 * renders it for a post that is not deleted but does not belong to the room of the URL.
 */
import { faRightLeft } from '@fortawesome/free-solid-svg-icons/faRightLeft';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Link } from 'app/_components/HTMLContent/Link';
import { Icon } from 'app/_components/Icon';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useLocation } from 'react-router';

interface WrongRoomPostDetailsProps {
  /**
   * The room can be absent here, because RoomPost checks only that the post is not deleted.
   */
  post: { id: number; room?: { id: number } | null };
}

/** Links to a post that was moved to another room. */
export function WrongRoomPostDetails({ post: { id, room } }: WrongRoomPostDetailsProps) {
  const { pathname } = useLocation();
  // A post 42 in room 7 links to the post route with these two ids. Without a room, the link leads
  // to the part of the current path before `/posts`, so `/x/7/posts/42` gives `/x/7`. A path
  // without `/posts` is kept whole.
  const path = room ? pathTo(routes.roomPost, { roomId: room.id, postId: id }) : pathname.split('/posts')[0];
  return (
    <ErrorBoundary>
      <StyledCard>
        <Icon icon={faRightLeft} />
        <T4>
          <Translate id="moved_post_message" />
        </T4>
        <Link url={path ?? ''} text="" />
      </StyledCard>
    </ErrorBoundary>
  );
}

const StyledCard = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 37.5rem;
  max-width: calc(100% - 1.5rem);
  margin: 0.75rem auto;
  padding: 2rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  text-align: center;
`;
