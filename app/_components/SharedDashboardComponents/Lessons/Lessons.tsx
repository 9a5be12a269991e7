import styled from 'app/theme/styled';
import { Lesson, type LessonRecord } from './Lesson';

/** The lessons of a course, or other items that are completed one by one. */
export function Lessons({ lessons = [] }: { lessons?: readonly LessonRecord[] | null }) {
  return (
    <StyledLessons>
      {lessons?.map((lesson, index) => (
        <Lesson key={lesson.postId ?? lesson.id} index={index} lesson={lesson} />
      ))}
    </StyledLessons>
  );
}

const StyledLessons = styled.ol`
  margin: 0;
  padding: 0;
  list-style: none;
`;
