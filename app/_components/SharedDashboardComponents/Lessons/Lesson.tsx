/*
 * Renders one row of the numbered list that Lessons builds. The number comes from the position in
 * the list, not from the record, so it changes if the lessons are reordered or filtered.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { Glyph } from 'app/_components/Icon/Glyph';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { visuallyHidden } from 'app/theme/visuallyHidden';

/**
 * Lessons uses postId as the React key and falls back to id, so one of them should be set and be
 * unique within the list.
 */
export interface LessonRecord {
  postId?: number;
  /** Identifies an item without a post. */
  id?: number | string;
  name: string;
  completed: boolean;
}

/** A lesson with its number, and a check mark if it is completed. */
export function Lesson({ index, lesson }: { index: number; lesson: LessonRecord }) {
  // Used both as the tooltip of the check mark and as hidden text, so that completion isn't
  // conveyed by an icon and bold type alone.
  const completed = useTranslate({ id: 'completed' });
  // The index starts at 0 and is padded to two digits: 0 gives "01", 9 gives "10" and 99 gives
  // "100".
  return (
    <StyledLesson>
      <StyledName style={{ fontWeight: lesson.completed ? 'bold' : 600 }}>
        {`${String(index + 1).padStart(2, '0')} - ${decodeEntities(lesson.name)}`}
      </StyledName>
      {lesson.completed && (
        <StyledTick title={completed}>
          <Glyph icon={faCheck} />
          <StyledHiddenText>{completed}</StyledHiddenText>
        </StyledTick>
      )}
    </StyledLesson>
  );
}

const StyledLesson = styled.li`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.75rem;
  min-height: 2rem;
  padding: 0.25rem 0.75rem;
`;

/**
 * Lets the name shrink and break inside long words instead of pushing the check mark out of the
 * row.
 */
const StyledName = styled(T6)`
  min-width: 0;
  overflow-wrap: anywhere;
`;

const StyledTick = styled.span`
  position: relative;
  display: flex;
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledHiddenText = styled.span`
  ${visuallyHidden}
`;
