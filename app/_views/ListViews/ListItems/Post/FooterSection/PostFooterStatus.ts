import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import { faEllipsis } from '@fortawesome/free-solid-svg-icons/faEllipsis';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { AppTheme } from 'app/theme/defaultTheme';

/** The status of a post for the member. The values are those of the server. */
export enum PostFooterStatus {
  pendingApproval = 'Pending approval',
  inProgress = 'In progress',
  attending = 'Attending',
  pocketListing = 'Pocket Listing',
  closed = 'Closed',
  completed = 'Completed',
  accepted = 'Accepted',
  notAttending = 'Not attending',
  incomplete = 'Incomplete',
  notStarted = 'Not started',
}

/** Statuses that aren't listed here are still open and get an ellipsis. */
const ICONS: Partial<Record<string, typeof faCheck | null>> = {
  [PostFooterStatus.attending]: faCheck,
  [PostFooterStatus.pocketListing]: null,
  [PostFooterStatus.closed]: faCheck,
  [PostFooterStatus.completed]: faCheck,
  [PostFooterStatus.accepted]: faCheck,
  [PostFooterStatus.notAttending]: faXmark,
  [PostFooterStatus.incomplete]: faCircleExclamation,
  [PostFooterStatus.notStarted]: faCircleExclamation,
};

export function getStatusIcon(status = '') {
  const icon = ICONS[status];
  return icon === undefined ? faEllipsis : icon;
}

const OPEN: readonly string[] = [
  PostFooterStatus.pendingApproval,
  PostFooterStatus.inProgress,
  PostFooterStatus.attending,
  PostFooterStatus.pocketListing,
];
const DONE: readonly string[] = [
  PostFooterStatus.closed,
  PostFooterStatus.completed,
  PostFooterStatus.accepted,
  PostFooterStatus.notAttending,
];

/** Statuses that need no action are faded, and those that the member has to act on stand out. */
export function getColorByStatus({ color }: AppTheme, status = '') {
  if (OPEN.includes(status)) return color.neutral[600];
  return DONE.includes(status) ? color.fadedText : color.linkText;
}
