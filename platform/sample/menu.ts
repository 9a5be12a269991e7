/*
 * Fills the menu's tables with pages, a tree of sections and a few favorites. A section keeps the
 * ids of its children as a JSON list, and the tree starts at `menuRoot`, whose children are the
 * ids in `TOP`. The constants name rooms by their titles, which become link ids only while saving,
 * so the rooms must be in the database by then. Ids are plain strings that have to agree between
 * the lists.
 */
import type { Database } from '../database';
import type { MenuPage } from '../domains/menu/tables';

/**
 * Taken from the type of the table, so that a level unknown there doesn't compile in the list
 * below.
 */
type Level = MenuPage['needs_level'];

/**
 * Id, title, path and icon of the pages outside rooms, and the lowest administrator level that sees them. A page's
 * unread count has the page's id as its key.
 */
const PAGES: [id: string, title: string, href: string, icon: string, level?: Level][] = [
  ['zh', 'Home', '/', 'faHouse'],
  ['znf', 'Notifications', '/notifications', 'faBell'],
  ['zpp', 'Private Posts', '/private_posts', 'faEnvelope'],
  ['drafts', 'Drafts', '/posts?status=draft', 'faPenToSquare'],
  ['bookmarks', 'Bookmarks', '/bookmarks/0/posts', 'faBookmark'],
  ['featuredPosts', 'Featured Posts', '/featured_posts', 'faStar'],
  ['calendar', 'Calendar', '/calendar', 'faCalendar'],
  ['tasks', 'My Tasks', '/tasks', 'faSquareCheck'],
  ['myTraining', 'My Training', '/mytraining', 'faLightbulb'],
  ['search', 'Search', '/search', 'faCompass'],
  ['support', 'Support', '/support', 'faCircleQuestion'],
  ['training', 'Training Overview', '/training', 'faChartBar', 'team'],
  ['members', 'Members', '/membermanagement', 'faAddressBook', 'team'],
  ['analytics', 'Engagement', '/engagementanalytics', 'faChartBar', 'app'],
  ['menuEditor', 'Menu Editor', '/menuEditor', 'faRectangleList', 'app'],
  ['forms', 'Forms', '/forms', 'faFileLines', 'app'],
  ['plugins', 'Plugins', '/plugin-manager', 'faObjectGroup', 'app'],
  ['miniApps', 'Mini Apps', '/platform', 'faCloud', 'app'],
  ['branding', 'Branding', '/branding', 'faImage', 'super'],
];

/** Pages that need a wide screen. */
const DESKTOP_ONLY = ['analytics', 'branding', 'menuEditor'];

/**
 * Without a `visible` key, so the saved JSON has none either, unlike that of `MOVABLE`.
 */
const FIXED = { immutable: true, nestable: false };
/**
 * Sections that need more keys spread this object into a new one, which leaves the shared one
 * unchanged.
 */
const MOVABLE = { immutable: false, nestable: true, visible: true };

/** Rooms are listed by name, pages by id. */
const SECTIONS: { id: string; title?: string; children?: string[]; expand?: 0; options: object }[] = [
  { id: 'favoritesSection', title: 'Favorites', options: FIXED },
  {
    id: 'sectionNews',
    title: 'News & Talk',
    children: ['All Hands', 'Ideas & Improvements', 'Photo Wall', 'Buy, Sell & Lend', 'New Here?'],
    options: { ...MOVABLE, allowCreate: true, creationType: 'room' },
  },
  {
    id: 'sectionTeams',
    title: 'Teams',
    children: ['sectionPiers', 'Ferry Crews', 'Guest Houses', 'Boatyard', 'Kitchen & Galley', 'Leadership'],
    options: MOVABLE,
  },
  { id: 'sectionPiers', title: 'Piers', children: ['North Pier', 'South Pier'], options: MOVABLE },
  {
    id: 'sectionWork',
    title: 'Work',
    children: ['tasks', 'calendar', 'Season Opening', 'Dry Dock 2027', 'Website Refresh'],
    options: MOVABLE,
  },
  {
    id: 'sectionLearning',
    title: 'Learning & Rules',
    children: [
      'harbourGuide',
      'myTraining',
      'Safety at Sea',
      'Service School',
      'House Rules',
      'Staff Handbook',
    ],
    expand: 0,
    options: MOVABLE,
  },
  {
    id: 'sectionHelp',
    title: 'Help',
    children: ['IT Help Desk', 'Repairs & Supplies', 'support'],
    options: MOVABLE,
  },
  {
    id: 'sectionChats',
    title: 'Chats',
    children: ['chatsLanding'],
    options: { ...FIXED, allowCreate: true, creationType: 'chat', alwaysVisible: true },
  },
  {
    id: 'sectionDirectMessages',
    title: 'Direct Messages',
    children: ['directMessagesLanding'],
    options: { ...FIXED, allowCreate: true, creationType: 'directMessage', alwaysVisible: true },
  },
  { id: 'sectionApps', title: 'Apps', children: ['pluginsLanding'], options: MOVABLE },
  {
    id: 'sectionManage',
    title: 'Manage',
    children: ['members', 'training', 'analytics', 'forms', 'menuEditor', 'plugins', 'miniApps', 'branding'],
    expand: 0,
    options: MOVABLE,
  },
  { id: 'hiddenSection', title: 'Hidden', children: ['search'], options: FIXED },
];

/** Where new rooms, chats, plug-ins and pages appear until an administrator moves them. */
const LANDING_ZONES = {
  rooms: 'New Rooms',
  chats: 'Chats',
  directMessages: 'Direct Messages',
  plugins: 'Apps',
  pages: 'Pages',
};

/**
 * The order of the top level. Ids that end in `Landing` are formed from the keys of
 * `LANDING_ZONES`. Those for chats, direct messages and plug-ins are missing here because they are
 * children of sections, as `sectionPiers` is a child of `sectionTeams`.
 */
const TOP = [
  'pagesLanding',
  'favoritesSection',
  'sectionNews',
  'sectionTeams',
  'sectionWork',
  'sectionLearning',
  'sectionHelp',
  'sectionChats',
  'sectionDirectMessages',
  'sectionApps',
  'roomsLanding',
  'sectionManage',
  'hiddenSection',
];

export function addMenu(database: Database) {
  // Read once, before anything is saved, because the guide, the sections and the favorites all
  // need the ids.
  const rooms = database.all<{ id: number; name: string }>("SELECT id, name FROM rooms WHERE type = 'room'");
  // Turns a room's name into the id of its menu link: a room with id 12 gives `l12`. A name that
  // matches no room, such as `tasks` or `sectionPiers`, comes back unchanged, which lets one list
  // mix rooms, pages and sections. The match is exact, so a room renamed elsewhere must be renamed
  // in these lists too.
  const linkTo = (name: string) => {
    const room = rooms.find((other) => other.name === name);
    return room ? `l${room.id}` : name;
  };

  for (const [id, title, href, icon, level = 'none'] of PAGES) {
    // The insert names no columns, so the seven values must keep the order of the table. The flag
    // is 1 for `branding` and 0 for `tasks`, and the last value is null because only a collection
    // page has content there.
    addPage([id, title, href, icon, level, DESKTOP_ONLY.includes(id) ? 1 : 0, null]);
  }
  const guide = ['Guest Houses', 'Ferry Crews', 'Safety at Sea', 'House Rules', 'Staff Housing', 'calendar'];
  // The guide mixes rooms with the calendar page, and `Staff Housing` is the one item that hides
  // its folders.
  const items = guide.map((name) => ({ id: linkTo(name), hideFolders: name === 'Staff Housing' }));
  const collection = JSON.stringify({ globalHideFolders: false, items });
  addPage(['harbourGuide', 'Harbour Guide', '/collection/harbourGuide', 'faMap', 'none', 0, collection]);

  // The root has no title, and its children skip `linkTo` because `TOP` holds finished ids.
  addSection('menuRoot', 'Category', '', TOP, 1, {});
  // Defaults replace only what is left out, so an `expand` of 0 stays 0. `favoritesSection` names
  // no children and is saved with an empty list.
  for (const { id, title = '', children = [], expand = 1, options } of SECTIONS) {
    addSection(id, 'Category', title, children.map(linkTo), expand, options);
  }
  // The key `rooms`, for example, gives the section `roomsLanding` with the title `New Rooms` and
  // the option `gathers` set to `rooms`. Renaming a key therefore means changing the ids in `TOP`
  // or `SECTIONS` as well.
  for (const [kind, title] of Object.entries(LANDING_ZONES)) {
    addSection(`${kind}Landing`, 'landingZone', title, [], 1, { gathers: kind });
  }

  for (const name of ['All Hands', 'calendar']) {
    // Selecting from the members adds one row for each id up to 4, so a single statement gives all
    // of them the same favorite.
    database.run('INSERT INTO menu_favorites SELECT id, ?, 0 FROM members WHERE id <= 4', linkTo(name));
  }

  function addPage(page: (string | number | null)[]) {
    database.run('INSERT INTO menu_pages VALUES (?, ?, ?, ?, ?, ?, ?)', ...page);
  }

  // Children and options are stored as JSON text, so callers pass plain arrays and objects.
  function addSection(
    id: string,
    kind: string,
    title: string,
    children: string[],
    expand: 0 | 1,
    options: object,
  ) {
    database.run(
      'INSERT INTO menu_sections VALUES (?, ?, ?, ?, ?, ?)',
      id,
      kind,
      title,
      JSON.stringify(children),
      expand,
      JSON.stringify(options),
    );
  }
}
