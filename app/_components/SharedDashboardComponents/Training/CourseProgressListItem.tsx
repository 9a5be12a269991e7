/*
 * Renders a course as a row with its cover, name and a progress bar, and an optional footer below.
 * The caller decides what is counted: totalKey and completedKey are paths into the course, and
 * labelId is the phrase that describes the result. This way the same row can show learners,
 * lessons or other counts.
 */
import type { PhraseId } from '__generated__/phrases';
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Cover, CoverType } from 'app/_views/ListViews/ListItems/Base';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { T4 } from 'app/theme/typography';
import { get } from 'es-toolkit/compat';
import { useNavigate } from 'react-router';
import { Footer, type FooterProps } from './Footer';
import { StyledCover, StyledProgress, StyledRow } from './styledComponents';

interface CourseProgressListItemProps {
  /** A course is a room, so this is the room's id. */
  course: { id: number; name?: string | null; iconUrl?: string | null };
  labelId: PhraseId;
  /** The path of the count in the course, such as "typeSpecificProps.totalLearners". */
  totalKey: string;
  /**
   * The path of the completed count, read in the same way as totalKey. The compiler can't check
   * either path against the course.
   */
  completedKey: string;
  /**
   * Only used if showFooter is set.
   */
  footer?: FooterProps;
  showFooter?: boolean;
  border?: boolean;
  /** Makes the row a link to the room. */
  clickable?: boolean;
}

export function CourseProgressListItem({
  course,
  labelId,
  totalKey,
  completedKey,
  footer = {},
  showFooter = false,
  border = false,
  clickable = true,
}: CourseProgressListItemProps) {
  // The row leads to the room whose id is the course's id. Navigation may return a promise, which
  // is deliberately ignored.
  const navigate = useNavigate();
  const title = useTranslate({ id: 'view_lessons' });
  const openRoom = () => void navigate(pathTo(routes.room, { roomId: course.id }));
  // A path that leads to nothing counts as 0, so a course without figures shows an empty bar
  // instead of failing.
  return (
    <ListItem border={border} clickable={clickable} onClick={openRoom}>
      <StyledRow title={title}>
        <StyledCover>
          <Cover type={CoverType.training} coverUrl={course.iconUrl} />
        </StyledCover>
        <StyledProgress>
          <T4>{course.name}</T4>
          <ProgressBar
            total={get(course, totalKey, 0)}
            completed={get(course, completedKey, 0)}
            labelId={labelId}
          />
        </StyledProgress>
      </StyledRow>
      {showFooter && <Footer {...footer} />}
    </ListItem>
  );
}
