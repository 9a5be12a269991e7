import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useMyTrainingContext } from '../Context/MyTrainingContext';

/** How many of the courses are completed. */
export function Progress() {
  const { progress } = useMyTrainingContext();
  return (
    progress && (
      <Section>
        <StyledLabel id="overall_progress" />
        <ProgressBar
          completed={progress.coursesCompleted}
          total={progress.totalCourses}
          labelId="complete_courses_desc"
        />
      </Section>
    )
  );
}
