import { decodeEntities } from 'app/_helpers/decodeEntities';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';

/** The plain text of a comment that isn't visible yet, for fast scrolling, the browser's search and screen readers. */
export function OffscreenComment({ comment }: { comment: PostComment }) {
  return (
    <StyledComment>
      <strong>{comment.user.displayName}</strong>
      <p>{toPlainText(comment.content.body)}</p>
    </StyledComment>
  );
}

/** Also matches tags without an end: otherwise, a text with 100,000 "<" would freeze the page. */
function toPlainText(html: string) {
  return decodeEntities(
    html.replace(/<\/(p|div|li|h\d)>|<br[^>]*>?/gi, '\n').replace(/<[^>]*>?/g, ''),
  ).trim();
}

/** Reserves the height of the header and footer. */
const StyledComment = styled(TContent)`
  display: block;
  padding: 0.75rem 0.75rem 4rem;

  strong {
    display: block;
    height: 3.5rem;
    padding-inline-start: 2.75rem;
  }
  p {
    margin: 0;
    white-space: pre-line;
    overflow-wrap: anywhere;
  }
`;
