/*
 * Renders a hashtag as a chip that opens the search page on click. The query includes the sign, so
 * the tag "boats" searches for "#boats".
 */
import { StyledChip } from 'app/_components/Post/GlobalMentionAndHashtags/StyledChips';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { useNavigate } from 'react-router';

/** Links to all posts with the hashtag. */
export function Hashtag({ tag }: { tag: string }) {
  const navigate = useNavigate();
  return (
    <StyledHashtag type="button" onClick={() => void navigate(pathTo(routes.search, {}, { q: `#${tag}` }))}>
      <T7># {tag}</T7>
    </StyledHashtag>
  );
}

const StyledHashtag = styled(StyledChip)`
  background: ${({ theme }) => theme.color.neutral[200]};
`;
