/*
 * Loads one learner's courses through useDashboard, with the user id as the filter, and renders a
 * LearnerCourse for each.
 */
import { Section } from 'app/_components/SharedDashboardComponents';
import { DashboardContent } from 'app/_components/SharedDashboardComponents/DashboardContent';
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useLearnerCourses } from 'app/graphql/hooks/dashboards/query/useLearnerCourses';
import { LearnerCourse } from './LearnerCourse';

/** The courses of a learner. Fetched when the learner's row is expanded. */
export function LearnerCourses({ userId }: { userId: number }) {
  // With this policy, courses that are already in the cache can show at once while a request
  // brings them up to date.
  const query = useLearnerCourses('cache-and-network');
  // No loadMore is passed here, unlike for the page's main lists.
  const dashboard = useDashboard({ query, filter: userId, load: query.getLearnerCourses });
  return (
    <Section hideMarginBottom>
      <DashboardContent dashboard={dashboard}>
        {query.data.map((course) => (
          <LearnerCourse key={course.id} {...course} />
        ))}
      </DashboardContent>
    </Section>
  );
}
