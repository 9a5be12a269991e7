/*
 * Places the plug-ins below a post in view mode. They get what they need in different ways: one
 * the post's id, one the element to print, and one no props at all.
 */
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { PitchwellPostView } from 'app/plugins/Pitchwell';
import { PostPrinter } from 'app/plugins/PostPrinter';
import { ShowApproval } from 'app/plugins/ShowApproval';
import styled from 'app/theme/styled';
import type { RefObject } from 'react';

/** The plug-ins below a post's fields, except in edit mode. */
export function PostPlugins({ post }: { post: RefObject<HTMLElement | null> }) {
  const { saved, mode } = usePostContextState();
  // A post without a form has no plug-ins, even when it has loaded.
  if (!saved?.form || mode !== PostContextMode.view) return null;
  return (
    <StyledPlugins>
      <PitchwellPostView postId={saved.id} />
      <ShowApproval />
      <PostPrinter printableContentRef={post} />
    </StyledPlugins>
  );
}

/**
 * The padding applies only if something was rendered, so plug-ins that show nothing leave no gap.
 */
const StyledPlugins = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  &:not(:empty) {
    padding-top: 0.75rem;
  }
  /* The buttons aren't printed. */
  @media print {
    display: none;
  }
`;
