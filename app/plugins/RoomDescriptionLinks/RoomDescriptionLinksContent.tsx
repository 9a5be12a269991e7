import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { Link } from 'react-router';

/** Links to the member's own posts with one form in the room, and to those that mention them. */
export default function RoomDescriptionLinksContent({ roomId, formId }: { roomId: number; formId?: number }) {
  const { data: user } = useUser();
  if (!user) return null;
  // Encoded, since other characters could end the name early or add a filter.
  const name = encodeURIComponent(user.displayName ?? '').replaceAll('%20', ' ');
  const form = `form_id_i=${formId}&adv_sort_relevance=1`;
  const room = `adv_loops=${roomId}&txt_adv_loops=Action%20Required`;
  return (
    <StyledLinks>
      <StyledLink to={`/search?q=&${form}&adv_members=${user.id}&txt_adv_members=${name}&${room}`}>
        <T5>View posts you created</T5>
      </StyledLink>
      <StyledLink to={`/search?q=&cc=${user.id}&txt_cc=${name}&${form}&${room}`}>
        <T5>View posts where you were mentioned</T5>
      </StyledLink>
    </StyledLinks>
  );
}

const StyledLinks = styled.div`
  display: flex;
  flex-direction: column;
  align-items: flex-start;
  gap: 0.5rem;
  margin-bottom: 1rem;
`;

const StyledLink = styled(Link)`
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.accentText};
  text-decoration: none;
  ${focusRing}
`;
