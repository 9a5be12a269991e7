export enum DaysBackType {
  overall = 'overall',
  sevenDays = 'sevenDays',
  thirtyDays = 'thirtyDays',
}

/** As the server is asked. */
export const DaysBackMap = {
  [DaysBackType.overall]: 0,
  [DaysBackType.sevenDays]: 7,
  [DaysBackType.thirtyDays]: 30,
};

/** As the address of a search says it. */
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
