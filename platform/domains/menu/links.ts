import type { Context } from '../../context';
import { isAtLeast } from '../members/rights';
import { menuLinksFor } from '../plugins/menuLinks';
import { roomRecord } from '../rooms/records';
import { iconFor } from '../rooms/roomProps';
import { foldersOf, type Room, roomPath } from '../rooms/tables';
import type { MenuPage } from './tables';

/** The kinds of links. A landing zone collects new links of one kind. */
export type LinkKind = 'chats' | 'directMessages' | 'pages' | 'plugins' | 'rooms';

interface MenuLink {
  __typename: 'Link';
  id: string;
  value: string;
  href: string;
  kind: LinkKind;
  iconName?: string;
  iconUrl?: string | null;
  linkFormType?: string;
  desktopOnly?: boolean;
  config?: unknown;
}

/**
 * Every link that the member's menu can contain: their rooms and chats, and the pages and plug-ins that they may
 * open.
 */
export function linksOf(context: Context): MenuLink[] {
  return [...pageLinks(context), ...roomLinks(context), ...pluginLinks(context)];
}

function pageLinks({ database, viewer }: Context): MenuLink[] {
  return database
    .all<MenuPage>('SELECT * FROM menu_pages')
    .filter(({ needs_level }) => isAtLeast(needs_level, viewer))
    .map((page) => ({
      __typename: 'Link',
      id: page.id,
      value: page.title,
      href: page.href,
      kind: 'pages',
      iconName: page.icon,
      desktopOnly: page.desktop_only === 1,
      ...(page.collection && { config: JSON.parse(page.collection) }),
    }));
}

function roomLinks(context: Context): MenuLink[] {
  return context.database
    .all<Room>(
      `SELECT rooms.* FROM rooms JOIN room_members ON room_id = id
       WHERE member_id = ? AND NOT deleted ORDER BY name COLLATE NOCASE, id`,
      context.viewer.id,
    )
    .map((room) => {
      const isChat = room.type !== 'room';
      const isPair = room.type === 'directMessage';
      const { name, iconUrl } = roomRecord(room, context);
      const formType = isChat ? 'chat' : foldersOf(room, context)[0]?.form_type;
      const picture = iconUrl();
      return {
        __typename: 'Link',
        id: `l${room.id}`,
        value: name(),
        href: roomPath(room),
        kind: isPair ? 'directMessages' : isChat ? 'chats' : 'rooms',
        // Direct messages have an icon besides the picture: without it, the client wouldn't show the online status.
        iconName: isPair ? 'faComment' : picture ? undefined : iconFor(formType),
        iconUrl: picture,
        linkFormType: formType,
      };
    });
}

function pluginLinks(context: Context): MenuLink[] {
  return menuLinksFor(context).map(({ id, value, href, iconName, iconUrl, desktopOnly }) => ({
    __typename: 'Link',
    id: `p${id}`,
    value,
    href,
    kind: 'plugins',
    iconName,
    iconUrl,
    desktopOnly,
    linkFormType: 'plugin',
  }));
}
