import dayjs from 'dayjs';

/** All visits, or each visitor once. */
export enum PageViewType {
  overall = 'overall',
  unique = 'unique',
}

/** Members grouped by how much they read. */
export enum UserPageViewType {
  top = 'top',
  middle = 'middle',
  low = 'low',
}

/** Members grouped by how they follow the room: in the app and by email, only by email, or not at all. */
export enum EngagementMethodType {
  appEmail = 'appEmail',
  email = 'email',
  notEngaged = 'notEngaged',
}

export const MONTH_FORMAT = 'YYYY-MM';

export interface AnalyticsState {
  /** A month, such as "2027-03". */
  date: string;
  pageView: PageViewType;
  viewsByBrowser: PageViewType;
  userPageView: UserPageViewType;
  engagementMethod: EngagementMethodType;
}

/** Starts with the last complete month. */
export const DEFAULT_INITIAL_STATE = (): AnalyticsState => ({
  date: dayjs().subtract(1, 'month').format(MONTH_FORMAT),
  pageView: PageViewType.overall,
  viewsByBrowser: PageViewType.overall,
  userPageView: UserPageViewType.top,
  engagementMethod: EngagementMethodType.appEmail,
});

export enum AnalyticsActionType {
  setDate = 0,
  setPageView = 1,
  setViewsByBrowser = 2,
  setUserPageView = 3,
  setEngagementMethod = 4,
}
