/** Which posts have a report of who has viewed them. */
export enum ShowOnPostType {
  all = 'all',
  /** Those of one room. */
  roomId = 'roomId',
}

export interface WhoViewedOptions {
  showOnPost?: ShowOnPostType;
  roomId?: string;
  /** A phrase: the title of the dialog that asks for the address. */
  modalLabel?: string;
}
