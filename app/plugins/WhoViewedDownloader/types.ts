/** Which posts have a report of their viewers. */
export enum ShowOnPostType {
  all = 'all',
  /** Those of one room. */
  roomId = 'roomId',
}

export interface WhoViewedOptions {
  showOnPost?: ShowOnPostType;
  roomId?: string;
  /** The phrase id of the dialog's title. */
  modalLabel?: string;
}
