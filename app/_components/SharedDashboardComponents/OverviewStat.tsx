/*
 * Shows one figure of a dashboard above its label, with an icon. The type drives everything: it
 * selects the icon and the phrase from two tables and decides whether the count is a plain number
 * or a duration to format. The count is also given to the phrase, to select its plural form, and
 * is then cut out of the text so that the number doesn't appear twice. OverviewStats is the row
 * that lays out several of these.
 */
import { faCommentDots } from '@fortawesome/free-regular-svg-icons/faCommentDots';
import { faFile } from '@fortawesome/free-regular-svg-icons/faFile';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { faUser } from '@fortawesome/free-regular-svg-icons/faUser';
import { faClock } from '@fortawesome/free-solid-svg-icons/faClock';
import { faFeather } from '@fortawesome/free-solid-svg-icons/faFeather';
import { faFileExcel } from '@fortawesome/free-solid-svg-icons/faFileExcel';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faHeadset } from '@fortawesome/free-solid-svg-icons/faHeadset';
import { faPaperclip } from '@fortawesome/free-solid-svg-icons/faPaperclip';
import { faPen } from '@fortawesome/free-solid-svg-icons/faPen';
import { faRightToBracket } from '@fortawesome/free-solid-svg-icons/faRightToBracket';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { Icon } from 'app/_components/Icon';
import { useFormatSecondsToString } from 'app/_helpers/hooks/useFormatSecondsToString';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';

/**
 * A new member needs an entry in both iconMap and labelMap, and also one in DURATIONS if its count
 * is in seconds.
 */
export enum OverviewStatType {
  posts = 'posts',
  lessonPosts = 'lessonPosts',
  lessons = 'lessons',
  courses = 'courses',
  learners = 'learners',
  comments = 'comments',
  attachments = 'attachments',
  openTickets = 'openTickets',
  closedTickets = 'closedTickets',
  averageFirstResponse = 'averageFirstResponse',
  averageCloseTime = 'averageCloseTime',
  members = 'members',
  policies = 'policies',
  activeUsers = 'activeUsers',
  loggedInUsers = 'loggedInUsers',
  contentCreators = 'contentCreators',
  trainingRooms = 'trainingRooms',
}

const iconMap = {
  [OverviewStatType.posts]: faPen,
  [OverviewStatType.lessonPosts]: faPen,
  [OverviewStatType.lessons]: faFileExcel,
  [OverviewStatType.courses]: faGraduationCap,
  [OverviewStatType.learners]: faCommentDots,
  [OverviewStatType.comments]: faCommentDots,
  [OverviewStatType.attachments]: faPaperclip,
  [OverviewStatType.openTickets]: faTicket,
  [OverviewStatType.closedTickets]: faSquareCheck,
  [OverviewStatType.averageFirstResponse]: faHeadset,
  [OverviewStatType.averageCloseTime]: faClock,
  [OverviewStatType.members]: faUser,
  [OverviewStatType.policies]: faFile,
  [OverviewStatType.activeUsers]: faUser,
  [OverviewStatType.loggedInUsers]: faRightToBracket,
  [OverviewStatType.contentCreators]: faFeather,
  [OverviewStatType.trainingRooms]: faGraduationCap,
};

/**
 * The const assertion keeps each phrase id as a literal type. As plain strings they wouldn't show
 * which phrases are used, and useTranslate could not check them.
 */
const labelMap = {
  [OverviewStatType.posts]: 'posts_smart_count',
  [OverviewStatType.lessonPosts]: 'lesson_smart_count',
  [OverviewStatType.lessons]: 'lessons_smart_count',
  [OverviewStatType.courses]: 'courses_smart_count',
  [OverviewStatType.learners]: 'learners_smart_count',
  [OverviewStatType.comments]: 'comments_smart_count',
  [OverviewStatType.attachments]: 'attachments_smart_count',
  [OverviewStatType.openTickets]: 'opened_tickets',
  [OverviewStatType.closedTickets]: 'closed_tickets',
  [OverviewStatType.averageFirstResponse]: 'average_first_response',
  [OverviewStatType.averageCloseTime]: 'average_close_time',
  [OverviewStatType.members]: 'members_smart_count',
  [OverviewStatType.policies]: 'policies_smart_count',
  [OverviewStatType.activeUsers]: 'active_users',
  [OverviewStatType.loggedInUsers]: 'logged_in',
  [OverviewStatType.contentCreators]: 'content_creators',
  [OverviewStatType.trainingRooms]: 'course_smart_count',
} as const;

/**
 * Typed as strings because the type prop is a string literal, which includes would reject on an
 * array of enum members.
 */
const DURATIONS: readonly string[] = [
  OverviewStatType.averageFirstResponse,
  OverviewStatType.averageCloseTime,
];

interface OverviewStatProps {
  type: `${OverviewStatType}`;
  /** Averages are in seconds. Undefined is shown as unknown, not as 0. */
  count?: number;
}

/** A figure of a dashboard with its icon and label. */
export function OverviewStat({ type, count }: OverviewStatProps) {
  const { format } = useFormatSecondsToString();
  // An unknown count is translated as 0, since the phrase needs a number. The same fallback has to
  // be used where the number is removed from the label below, or it would stay in the text.
  const label = useTranslate({ id: labelMap[type], extraProps: { smart_count: count ?? 0 } });
  // The check for undefined comes before format, so an unknown average isn't formatted as a
  // duration. A count of 0 is a real figure and is kept.
  const figure = DURATIONS.includes(type) && count !== undefined ? format(count) : count;
  // For a count of 12, a phrase that reads "12 posts" is shortened to "posts" under the figure 12.
  // For an undefined count, "0 posts" also becomes "posts", but the figure is a dash. A phrase
  // without the number is left as it is, because replace then finds nothing.
  return (
    <StyledStat>
      <StyledIcon icon={iconMap[type]} />
      <T4>{figure ?? '–'}</T4>
      {/* Some phrases include the number, since they are also used elsewhere. */}
      <T6>{label.replace(`${count ?? 0} `, '')}</T6>
    </StyledStat>
  );
}

/** A row of figures. */
export const OverviewStats = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
  gap: 0.5rem 0;
  padding: 0.5rem 0;
`;

/**
 * On mobile the minimum width drops to a third of the row, so that three figures can fit side by
 * side: in a row of 20rem, 33% is 6.6rem instead of 8rem.
 */
const StyledStat = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  min-width: 8rem;
  text-align: center;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    min-width: min(8rem, 33%);
  }
`;

const StyledIcon = styled(Icon)`
  color: ${({ theme }) => theme.color.accentText};
`;
