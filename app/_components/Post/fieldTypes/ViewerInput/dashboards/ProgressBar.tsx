/*
 * Shows the share of members with the completing response as a bar and as text. Both come from one
 * counts query, filtered by that response, and the text also serves as the bar's accessible name
 * through a shared id.
 */
import { Loader } from 'app/_components/elements';
import { Progress } from 'app/_components/FormElements';
import type { Answer } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { usePostViewerInputCounts } from 'app/graphql/hooks/posts/query/usePostViewerInputCounts';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { useId } from 'react';

interface ProgressBarProps {
  postId: number;
  progressTextSuffix: string;
  completionResponseFilter: Answer;
}

/** How many of the members who were asked have completed the post. */
export function ProgressBar({ postId, progressTextSuffix, completionResponseFilter }: ProgressBarProps) {
  const id = useId();
  const responseFilter = String(completionResponseFilter);
  const { counts, loading } = usePostViewerInputCounts({ postId, responseFilter });
  // The loader appears only before the first counts. During a later refetch the old numbers stay
  // visible.
  if (loading && !counts) return <StyledLoader size={40} isRelative noPadding text="Loading progress" />;
  // Missing counts become null, not 0, so that failed or absent data hides the bar instead of
  // showing "0/0".
  const { all: total = null, requestedStatus: done = null } = counts ?? {};
  if (total === null || done === null) return null;
  // The check avoids dividing by zero when nobody was asked. The bar gets the exact value and the
  // text a rounded one: 3 of 8 gives 37.5 and "3/8 (38%)".
  const percent = total > 0 ? (done / total) * 100 : 0;
  return (
    <div>
      <Progress value={percent} aria-labelledby={id} />
      <StyledText id={id}>{`${done}/${total} (${Math.round(percent)}%) ${progressTextSuffix}`}</StyledText>
    </div>
  );
}

const StyledLoader = styled(Loader)`
  justify-content: flex-start;
`;

const StyledText = styled(T7)`
  color: ${({ theme }) => theme.color.fadedText};
`;
