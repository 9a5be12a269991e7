/*
 * Passes the member's courses and their dashboard from the context to DashboardList. Each row
 * counts lessons, where the course list for managers counts learners.
 */
import { CourseProgressListItem, Section } from 'app/_components/SharedDashboardComponents';
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { useMyTrainingContext } from 'app/_views/TrainingDashboard/MyTraining/Context/MyTrainingContext';

/** The member's courses. Each links to its room. */
export function Courses() {
  // The provider replaces missing data with an empty array, so courses can be passed on without a
  // check.
  const { dashboard, courses } = useMyTrainingContext();
  return (
    <Section>
      <DashboardList dashboard={dashboard} items={courses} moreLabelId="show_more_courses">
        {(course) => (
          <CourseProgressListItem
            course={course}
            labelId="complete_lessons_desc"
            totalKey="typeSpecificProps.totalLessons"
            completedKey="typeSpecificProps.lessonsCompleted"
          />
        )}
      </DashboardList>
    </Section>
  );
}
