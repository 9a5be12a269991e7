/*
 * Works out which pages, actions and settings a room offers to the signed-in member. roomProps
 * reads the membership and the folders once, then passes the admin flag and the folders' form
 * types to pagesFor; firstPage chooses only among the pages that come back. Labels, actions and
 * settings also depend on the room's stored options, which are parsed anew by each helper that
 * needs them.
 */
import type { Context } from '../../context';
import { isAppAdmin, membershipOf } from './rights';
import { countMembers, foldersOf, optionsOf, type Room } from './tables';

/** What the room's pages offer this member. Labels are phrase ids, icons are names from the app's icon set. */
export function roomProps(room: Room, context: Context) {
  const mine = membershipOf(context, room.id, context.viewer.id);
  // The app's administrators count as admins without belonging to the room, so they can be offered
  // join_room and delete_room together.
  const isAdmin = isAppAdmin(context.viewer) || mine?.is_admin === 1;
  const folders = foldersOf(room, context);
  const pages = pagesFor(
    folders.map(({ form_type }) => form_type),
    isAdmin,
  );
  return {
    listItemType: 'room',
    options: [
      { label: 'All folders', value: 'all' },
      ...folders.map(({ id, name }) => ({ label: name, value: String(id) })),
    ],
    defaultValue: 'all',
    dashboards: pages.map((page) => ({ ...page, href: `/rooms/${room.id}/details?page=${page.key}` })),
    selectedDashboard: firstPage(room, pages),
    roomDetails: room.about,
    roomActions: actionsFor(room, mine !== undefined, isAdmin),
    settings: settingsOf(room, context),
    postCreationInfo: {
      canRoomNotify: isAdmin,
      isRequestRoom: optionsOf(room).request_loop === 1,
      membersSubscribedToRoom: countMembers(room.id, context, 'AND subscribed'),
      visibility: room.is_private ? 'private' : 'public',
    },
  };
}

/**
 * The order matters: pages are shown in it, and the searches below take the first match. A page
 * without forms does not depend on the room's folders.
 */
const PAGES = [
  { key: 'details', label: 'about_the_room', icon: 'faMessage' },
  { key: 'events', label: 'calendar', icon: 'faCalendar', forms: ['event'] },
  { key: 'tasks', label: 'tasks', icon: 'faSquareCheck', forms: ['task'] },
  // Only the room's administrators may see what individual members have done.
  { key: 'training', label: 'training', icon: 'faLightbulb', forms: ['training'], isForAdmins: true },
  { key: 'policy', label: 'policy', icon: 'faFileLines', forms: ['policy'], isForAdmins: true },
  {
    key: 'helpdesk',
    label: 'help_desk',
    icon: 'faLifeRing',
    forms: ['help_desk', 'ticketing'],
    isForAdmins: true,
  },
  { key: 'analytics', label: 'analytics', icon: 'faChartBar', isForAdmins: true },
];

/** The start page that the room's administrators have chosen, if the member may open it. */
function firstPage(room: Room, pages: ReturnType<typeof pagesFor>) {
  const chosen = optionsOf(room).meta?.roomTab?.toLowerCase();
  // Without a choice, a room with event and task folders starts on "events", which stands first in
  // PAGES. A choice that is not among the pages, such as "analytics" for an ordinary member, skips
  // the second search and ends at "details".
  const page =
    pages.find(({ key }) => key === chosen) ??
    pages.find(({ key }) => !chosen && (key === 'events' || key === 'tasks'));
  return page?.key ?? 'details';
}

/** The icon of a room without a picture, by the form of its first folder. Discussion rooms have the default icon. */
export function iconFor(formType: string | undefined) {
  // For example, "ticketing" is listed under the help desk page and gives "faLifeRing". A missing
  // form type, or one that no page lists, gives undefined.
  return PAGES.find(({ forms }) => formType && forms?.includes(formType))?.icon;
}

function pagesFor(formTypes: string[], isAdmin: boolean) {
  // For folders with the forms "event" and "training", an ordinary member gets details and events;
  // an admin also gets training and analytics. The final map keeps forms and isForAdmins out of
  // the record.
  return PAGES.filter(
    ({ forms, isForAdmins }) =>
      (isAdmin || !isForAdmins) && (!forms || forms.some((form) => formTypes.includes(form))),
  ).map(({ key, label, icon }) => ({ key, label, icon }));
}

function actionsFor(room: Room, isMember: boolean, isAdmin: boolean) {
  // An option that was never stored counts as permission to leave; a stored 0 removes leave_room.
  const { users_can_leave_voluntarily = 1, dont_allow_home_feed_removal } = optionsOf(room);
  const actions = {
    join_room: !isMember,
    hide_show_feed: isMember && !dont_allow_home_feed_removal,
    leave_room: isMember && users_can_leave_voluntarily === 1,
    delete_room: isAdmin,
  };
  const icons = {
    join_room: 'faHandshake',
    hide_show_feed: 'faEye',
    leave_room: 'faHand',
    delete_room: 'faTrashCan',
  };
  const archive = {
    id: 'archived_posts',
    label: 'archived_posts',
    icon: 'faFolderOpen',
    href: `/rooms/${room.id}/archived`,
  };
  // The keys of icons must match those of actions, since each id looks up its own condition. They
  // also set the order of the buttons.
  const offered = Object.entries(icons)
    .filter(([id]) => actions[id as keyof typeof actions])
    .map(([id, icon]) => ({ id, label: id, icon }));
  return [archive, ...offered];
}

function settingsOf(room: Room, context: Context) {
  const { wiki_room, only_admin_can_create_posts } = optionsOf(room);
  return [
    room.is_private
      ? { key: 'private', label: 'room_is_private', icon: 'faEyeSlash' }
      : { key: 'public', label: 'room_is_public', icon: 'faEye' },
    {
      key: 'members',
      label: 'members_smart_count',
      icon: 'faUser',
      count: countMembers(room.id, context),
    },
    only_admin_can_create_posts
      ? { key: 'commenting', label: 'room_allows_commenting', icon: 'faComment' }
      : { key: 'posting_commenting', label: 'room_allows_posting', icon: 'faPenToSquare' },
    ...(wiki_room ? [{ key: 'wiki', label: 'room_is_wiki', icon: 'faFileLines' }] : []),
  ];
}
