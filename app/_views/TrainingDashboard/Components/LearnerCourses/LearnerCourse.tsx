/*
 * Renders a course row whose counts are the learner's lessons, with the lessons themselves in an
 * expandable footer.
 */
import { CourseProgressListItem } from 'app/_components/SharedDashboardComponents';
import { Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import type { LearnerCourse as CourseOfLearner } from 'app/graphql/hooks/dashboards/query/useLearnerCourses';
import { useCallback } from 'react';

/** A course of a learner, which expands to its lessons. */
export function LearnerCourse(course: CourseOfLearner) {
  // Without typeSpecificProps the lessons are undefined, and Lessons receives them as such.
  const { lessons } = course.typeSpecificProps ?? {};
  // Kept until the lessons array changes, because a new function would make React remount the
  // expanded list.
  const Component = useCallback(() => <Lessons lessons={lessons} />, [lessons]);
  return (
    <CourseProgressListItem
      course={course}
      labelId="complete_learners_desc"
      totalKey="typeSpecificProps.totalLessons"
      completedKey="typeSpecificProps.lessonsCompleted"
      clickable={false}
      border
      showFooter
      footer={{ showLabelId: 'show_lessons', hideLabelId: 'hide_lessons', Component }}
    />
  );
}
