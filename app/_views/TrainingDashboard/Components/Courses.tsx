/*
 * Passes the courses and their dashboard from the context to DashboardList, which gets a function
 * that renders one row. The totals are named by dotted paths into the course, here to learner
 * counts.
 */
import { CourseProgressListItem, Section } from 'app/_components/SharedDashboardComponents';
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';

/** The courses with the number of learners who have completed them. */
export function Courses() {
  // The provider leaves courses empty while the learners view is selected.
  const { dashboard, courses } = useTrainingDashboardContext();
  return (
    <Section>
      <DashboardList dashboard={dashboard} items={courses} moreLabelId="show_more_courses">
        {(course) => (
          <CourseProgressListItem
            course={course}
            labelId="complete_learners_desc"
            totalKey="typeSpecificProps.totalLearners"
            completedKey="typeSpecificProps.learnersCompleted"
          />
        )}
      </DashboardList>
    </Section>
  );
}
