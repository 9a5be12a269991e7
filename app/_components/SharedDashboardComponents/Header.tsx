/*
 * Renders the top of a dashboard card: an optional banner image behind a column with an icon tile,
 * a heading and any extra content. The type only selects the icon, through a lookup table, while
 * label, iconComponent and extraProps are placed as they are given. The banner is taken out of the
 * flow, so the header's size comes from its minimum height and the title column.
 */
import { faCalendar } from '@fortawesome/free-regular-svg-icons/faCalendar';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { faChartPie } from '@fortawesome/free-solid-svg-icons/faChartPie';
import { faChartSimple } from '@fortawesome/free-solid-svg-icons/faChartSimple';
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { faGaugeHigh } from '@fortawesome/free-solid-svg-icons/faGaugeHigh';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faScroll } from '@fortawesome/free-solid-svg-icons/faScroll';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/**
 * HeaderProps turns these into plain string literals, so a caller can write type="tasks" without
 * importing the enum.
 */
export enum DashboardHeaderType {
  details = 'details',
  analytics = 'analytics',
  events = 'events',
  helpdesk = 'helpdesk',
  policy = 'policy',
  tasks = 'tasks',
  training = 'training',
  appAnalytics = 'appAnalytics',
  trainingDashboard = 'trainingDashboard',
  /** Has its own icon. */
  collection = 'collection',
}

/**
 * Needs an entry for each member of the enum, since Header indexes it with any type. The
 * collection entry is there for that reason although it holds no icon: its caller supplies
 * iconComponent.
 */
const typeIconMap = {
  [DashboardHeaderType.details]: faCircleInfo,
  [DashboardHeaderType.analytics]: faGaugeHigh,
  [DashboardHeaderType.events]: faCalendar,
  [DashboardHeaderType.helpdesk]: faTicket,
  [DashboardHeaderType.policy]: faScroll,
  [DashboardHeaderType.tasks]: faSquareCheck,
  [DashboardHeaderType.training]: faGraduationCap,
  [DashboardHeaderType.appAnalytics]: faChartPie,
  [DashboardHeaderType.trainingDashboard]: faChartSimple,
  [DashboardHeaderType.collection]: undefined,
};

interface HeaderProps {
  type: `${DashboardHeaderType}`;
  label: ReactNode;
  /** Replaces the type's icon. */
  iconComponent?: ReactNode;
  /** Shown after the label. */
  extraProps?: ReactNode;
  /** The URL of a banner image. */
  bannerIcon?: string;
}

/** The header of a dashboard's card: a banner with an icon and a title. */
export function Header({ type, label, iconComponent, extraProps, bannerIcon = '' }: HeaderProps) {
  return (
    <StyledHeader>
      {bannerIcon && <StyledBanner src={bannerIcon} alt="" />}
      <StyledTitle>
        <StyledTile icon={typeIconMap[type]} iconComponent={iconComponent} />
        <StyledLabel as="h1">{label}</StyledLabel>
        {extraProps}
      </StyledTitle>
    </StyledHeader>
  );
}

/**
 * Shared by the header and the banner, so that the image fills a header of minimum height exactly.
 * If a long title makes the header taller, the image keeps this height and the background shows
 * below it.
 */
const HEIGHT = '7.875rem';

const StyledHeader = styled.div`
  position: relative;
  display: flex;
  align-items: flex-end;
  min-height: ${HEIGHT};
  overflow: hidden;
  border-radius: 0.375rem 0.375rem 0 0;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const StyledBanner = styled.img`
  position: absolute;
  inset: 0;
  width: 100%;
  height: ${HEIGHT};
  object-fit: cover;
`;

/**
 * Must stay positioned: the banner is absolutely positioned and would otherwise be painted over
 * the title.
 */
const StyledTitle = styled.div`
  position: relative;
  display: flex;
  flex-direction: column;
  align-items: flex-start;
  gap: 0.5rem;
  width: 100%;
  padding: 0.75rem;
`;

const StyledTile = styled(Icon)`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.accentText};
`;

/**
 * Hides the dark chip when the label renders nothing, since its padding would still show.
 */
const StyledLabel = styled(T4)`
  margin: 0;
  padding: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  &:empty {
    display: none;
  }
`;
