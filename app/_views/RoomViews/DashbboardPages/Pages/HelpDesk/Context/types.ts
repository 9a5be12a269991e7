export enum DaysBackType {
  overall = 'overall',
  sevenDays = 'sevenDays',
  thirtyDays = 'thirtyDays',
}

/** The number of days that the server expects, 0 for all time. */
export const DaysBackMap = {
  [DaysBackType.overall]: 0,
  [DaysBackType.sevenDays]: 7,
  [DaysBackType.thirtyDays]: 30,
};

/** The value in the URL of a search. */
export const DaysBackParamMap = {
  [DaysBackType.overall]: 'all',
  [DaysBackType.sevenDays]: 7,
  [DaysBackType.thirtyDays]: 30,
};

export interface HelpDeskState {
  daysBack: DaysBackType;
}

export const DEFAULT_INITIAL_STATE: HelpDeskState = { daysBack: DaysBackType.overall };

export enum HelpDeskActionType {
  setDaysBack = 0,
}
