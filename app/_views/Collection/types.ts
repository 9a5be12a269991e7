/**
 * Gives the shape of a collection's items, each marked as a room or a link.
 */
export enum CollectionLinkType {
  room = 'room',
  link = 'link',
}

export interface CollectionItem {
  id: string;
  name?: string;
  iconName?: string;
  iconUrl?: string;
  href?: string;
  hideFolders: boolean;
  linkType: CollectionLinkType;
}
