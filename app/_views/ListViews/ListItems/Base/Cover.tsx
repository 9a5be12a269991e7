/*
 * Chooses what represents an item in its row: a picture loaded from its address, or an icon looked
 * up by type. The icon element is built in both cases, because the picture receives it as its
 * fallback.
 */
import { faBuilding } from '@fortawesome/free-regular-svg-icons/faBuilding';
import { faCalendar } from '@fortawesome/free-regular-svg-icons/faCalendar';
import { faCommentDots } from '@fortawesome/free-regular-svg-icons/faCommentDots';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { faDoorClosed } from '@fortawesome/free-solid-svg-icons/faDoorClosed';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { faScroll } from '@fortawesome/free-solid-svg-icons/faScroll';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { Picture } from 'app/_components/elements/Picture';
import { Icon } from 'app/_components/Icon';
import { sizedPicture } from 'app/_helpers/sizedPicture';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import { CoverType } from './CoverType';

/**
 * Has an entry for each member of `CoverType`. A new member needs one too, or its rows get the
 * discussion icon.
 */
const IconsByType = {
  [CoverType.discussion]: faCommentDots,
  [CoverType.training]: faGraduationCap,
  [CoverType.task]: faSquareCheck,
  [CoverType.ticketing]: faTicket,
  [CoverType.helpdesk]: faTicket,
  [CoverType.event]: faCalendar,
  [CoverType.policy]: faScroll,
  [CoverType.realestate]: faBuilding,
  [CoverType.room]: faDoorClosed,
  [CoverType.post]: faCommentDots,
  [CoverType.search]: faMagnifyingGlass,
};

interface CoverProps {
  coverUrl?: string | null;
  type?: CoverType;
  selected?: boolean;
  /** Whether the server crops the image to a square, instead of fitting it into one. */
  crop?: boolean;
  /** The width and height in pixels. */
  size?: number;
}

/** The image of a row's item, or the icon of its type. */
export function Cover({ coverUrl, type, selected = false, crop = true, size = 64 }: CoverProps) {
  const { derivedSecondaryText, accentText } = useTheme().color;
  // The first `??` handles a missing type, the second a value without an entry, which can still
  // arrive at run time. Both cases end at `faCommentDots`.
  const icon = IconsByType[type ?? CoverType.discussion] ?? IconsByType[CoverType.discussion];
  const iconElement = <Icon icon={icon} color={selected ? derivedSecondaryText : accentText} />;
  // An empty string counts as no image, just like null and undefined.
  if (!coverUrl) return iconElement;
  // Requests twice the displayed size, so that the image stays sharp on screens with two device
  // pixels per CSS pixel. The default size of 64 requests 128 by 128 and is shown at 64 by 64.
  const src = sizedPicture(coverUrl, { width: 2 * size, height: 2 * size, crop });
  return <StyledPicture src={src} fallback={iconElement} loading="lazy" width={size} height={size} />;
}

const StyledPicture = styled(Picture)`
  display: block;
  border-radius: 0.375rem;
  object-fit: cover;
`;
