/*
 * Shows one learner's lesson progress in a memoized row, which is not rendered again with the list
 * while its learner object stays the same.
 */
import { UserProgressListItem } from 'app/_components/SharedDashboardComponents';
import { Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import type { Dashboards } from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { memo, useCallback } from 'react';

/** A learner's row, which expands to their lessons. */
export const Learner = memo(function Learner({ learner }: { learner: Dashboards['room']['items'][number] }) {
  const { lessons, totalLessons, totalCompleted } = learner.typeSpecificProps ?? {};
  // React remounts a component whose function changes, so this one is kept until the lessons
  // change. Otherwise each render of the row would rebuild the expanded lessons.
  const Component = useCallback(() => <Lessons lessons={lessons} />, [lessons]);
  return (
    <UserProgressListItem
      user={learner}
      progress={{
        total: totalLessons,
        completed: totalCompleted,
        labelId: 'complete_learners_lessons_desc',
      }}
      showFooter
      footer={{ showLabelId: 'show_lessons', hideLabelId: 'hide_lessons', Component }}
    />
  );
});
