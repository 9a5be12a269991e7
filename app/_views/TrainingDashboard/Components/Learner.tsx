/*
 * Shows one learner with completed and total courses, and a footer that can expand to the courses
 * themselves.
 */
import { UserProgressListItem } from 'app/_components/SharedDashboardComponents';
import type { Dashboards } from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { memo, useCallback } from 'react';
import { LearnerCourses } from './LearnerCourses';

export const Learner = memo(function Learner({
  learner,
}: {
  learner: Dashboards['learners']['items'][number];
}) {
  const { id, typeSpecificProps } = learner;
  // React treats a new function as a different component and would remount the open footer, losing
  // its state, so the function changes with the id alone.
  const Component = useCallback(() => <LearnerCourses userId={id} />, [id]);
  return (
    <UserProgressListItem
      user={learner}
      progress={{
        total: typeSpecificProps?.totalCourses,
        completed: typeSpecificProps?.coursesCompleted,
        labelId: 'complete_courses_desc',
      }}
      showFooter
      footer={{ showLabelId: 'show_courses', hideLabelId: 'hide_courses', Component }}
    />
  );
});
