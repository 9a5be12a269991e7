/*
 * Fetches a post to show its title as the link text, with the path as fallback for a missing or
 * empty title.
 */
import { Loader } from 'app/_components/elements/NewLoader';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import styled from 'app/theme/styled';
import { InternalLink } from './InternalLink';
import type { TypedLinkProps } from './linkTypeMap';

export function PostLink({ id, ...props }: TypedLinkProps) {
  const { loading, data: post } = usePost({ postId: Number(id) });
  // Rendered as a span, since the link can stand inside a paragraph, where a div isn't valid.
  if (loading) return <StyledLoader as="span" size={25} isRelative noPadding text="Loading post..." />;
  return <InternalLink {...props} text={post?.content.title || props.pathName} />;
}

const StyledLoader = styled(Loader)`
  display: inline-flex;
`;
