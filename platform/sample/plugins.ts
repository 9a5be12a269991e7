/*
 * Fills the plug-in table from one list, whose entries have options of a different shape for each
 * type. Options that point to rooms, forms or groups get their ids by lookup while the list is
 * built, so those rows must be saved earlier. Only when the list is complete does the loop at the
 * end insert anything, adding defaults and turning flags and nested values into columns.
 */
import type { Database } from '../database';
import { ROSTER } from '../domains/plugins/roster';

/**
 * Fields that may be left out get their defaults in the loop that saves the list, so an entry
 * states only what differs.
 */
interface SamplePlugin {
  /**
   * Not unique: `MenuLink` occurs several times, and the description tells its entries apart.
   */
  type: string;
  description: string;
  /**
   * Left as `unknown` because the shape depends on the type: `HomeFeedApps` has an array,
   * `HomeBlurb` an object. It is saved as JSON, so use only values that JSON can hold.
   */
  options?: unknown;
  /** Inactive by default: the plug-in would replace a built-in part of the app. */
  isOff?: true;
  /**
   * Saved as `all` when left out. The entry with `custom` is also the one that fills `included`.
   */
  security?: string;
  /**
   * The type tells what the id refers to, since a group and a user can have the same number.
   */
  included?: { type: 'group' | 'user'; id: number }[];
}

/** One plug-in of every type. */
export function addPlugins(database: Database) {
  // Returns the id of the row that the query finds for a name, or 0 if there is none. A misspelled
  // name or a row not yet saved thus raises no error here, but leaves 0 in the options. The query
  // must call its result column `id`.
  const idOf = (sql: string, name: string) => database.one<{ id: number }>(sql, name)?.id ?? 0;
  const room = (name: string) => idOf('SELECT id FROM rooms WHERE name = ?', name);
  // Forms are found by their type through a folder that uses them, not by a title. The column is
  // renamed to `id` because `idOf` reads that property.
  const form = (type: string) => idOf('SELECT form_id AS id FROM folders WHERE form_type = ?', type);
  // `Ferry Crews` names both a group and a room, so the right helper matters: the ids come from
  // separate tables.
  const group = (name: string) => idOf('SELECT id FROM groups WHERE name = ?', name);

  // Calls to `room`, `form` and `group` run while this array is built, in the order of the
  // entries. Some options hold an id as a number and others as a string, such as the `roomId` of
  // `CalendarDefaultView`, so keep the kind that an entry has when you change its room or form.
  const plugins: SamplePlugin[] = [
    {
      type: 'HomeFeedApps',
      description: 'Shortcuts above the home feed',
      options: [
        { t: 'link', id: 'calendar' },
        { t: 'link', id: 'harbourGuide' },
        { t: 'room', id: room('IT Help Desk') },
        { t: 'room', id: room('Photo Wall') },
      ],
    },
    {
      type: 'HomeBlurb',
      description: 'Greeting on the home page',
      options: {
        html: '<p>Good to see you! The <b>summer timetable</b> starts on 1 May. Crews find their rosters in <a href="/calendar">the calendar</a>.</p>',
      },
    },
    {
      type: 'TermsAndConditions',
      description: 'House rules for partners to accept',
      options: {
        html: '<h2>Before you start</h2><p>Be kind, keep guests’ names out of open rooms, and report what looks unsafe.</p>',
      },
      security: 'external',
    },
    {
      type: 'AdminOnlyEditPermissions',
      description: 'Only the editorial team changes posts',
      options: ['greta', 'tomas'],
      isOff: true,
    },
    { type: 'Pitchwell', description: 'Presentations for guest houses' },
    { type: 'RouteLinkRoomMemberExport', description: 'Member lists as a file', security: 'teamAdmin' },
    {
      type: 'ShowApproval',
      description: 'Approval of ideas from outside',
      options: { roomIds: [room('Ideas & Improvements')], formIds: [] },
      security: 'appAdmin',
    },
    {
      type: 'AlternateSearchLink',
      description: 'Search the ship’s library too',
      options: { linkText: 'Search the ship’s library', linkUrl: 'https://library.harbourpine.example/?q=' },
    },
    {
      type: 'HomeScreen',
      description: 'Port webcam as the home page',
      options: { url: 'https://webcam.harbourpine.example/', sendSession: false },
      isOff: true,
    },
    {
      type: 'HeaderLeftLogo',
      description: 'The winter logo',
      options: { logoSrc: '/logo.svg' },
      isOff: true,
    },
    {
      type: 'MenuLink',
      description: 'Shift planner',
      options: {
        title: 'Shift Planner',
        iconName: 'faClock',
        routeAlias: 'shift-planner',
        url: 'https://shifts.harbourpine.example/',
        params: [{ name: 'mail', value: 'email' }],
        screenType: 'external',
      },
    },
    {
      type: 'MenuLink',
      description: 'Tide table',
      options: {
        title: 'Tide Table',
        iconName: 'faCompass',
        routeAlias: 'tides',
        url: 'https://tides.harbourpine.example/',
        screenType: 'wide',
        desktopOnly: true,
      },
      security: 'custom',
      included: [{ type: 'group', id: group('Ferry Crews') }],
    },
    {
      type: 'MainPane',
      description: 'Storm warning instead of the home page',
      options: { url: 'https://weather.harbourpine.example/' },
      isOff: true,
    },
    {
      type: 'InjectableScript',
      description: 'Visitor counter',
      options: { type: 'genericUrl', url: 'https://counter.harbourpine.example/count.js', tagId: 'counter' },
      isOff: true,
    },
    {
      type: 'PostShareButton',
      description: 'Press releases by mail',
      options: { roomId: room('Press & Presentations') },
    },
    {
      type: 'RoomDescriptionLinks',
      description: 'My repairs',
      options: { roomId: room('Repairs & Supplies'), formId: form('ticketing') },
    },
    {
      type: 'CalendarDefaultView',
      description: 'Outings week by week',
      options: { location: 'room', roomId: String(room('Sports & Outings')), viewType: 'week' },
    },
    { type: 'PostPrinter', description: 'Printed house rules', options: { formId: String(form('policy')) } },
    {
      type: 'WhoViewedDownloader',
      description: 'Who has read the handbook',
      options: { showOnPost: 'roomId', roomId: String(room('Staff Handbook')), modalLabel: 'email_csv' },
      security: 'teamAdmin',
    },
    {
      type: 'Legacy',
      description: 'Birthday list',
      options: { pluginUniqueId: 'birthday_list', legacyConfigCode: '{"days": 14}' },
    },
    {
      type: 'MenuLink',
      description: 'Crew roster',
      options: {
        title: 'Crew Roster',
        iconName: 'faAddressBook',
        routeAlias: 'roster',
        url: ROSTER,
        isSSOLink: true,
        submitType: 'POST',
        screenType: 'wide',
      },
    },
    {
      type: 'MenuLink',
      description: 'Free for a tool of your own',
      options: { title: 'Your own tool' },
      isOff: true,
    },
  ];

  // Defaults fill only missing fields. `Pitchwell`, for example, is saved with the options `{}`,
  // active, for `all` and with an empty list. Without the default for `options`, `JSON.stringify`
  // would return undefined instead of text. An entry with `isOff` is still saved, with 0 in
  // `active`.
  for (const { type, description, options = {}, isOff, security = 'all', included = [] } of plugins) {
    database.run(
      'INSERT INTO plugins (type, description, options, active, security, included) VALUES (?, ?, ?, ?, ?, ?)',
      type,
      description,
      JSON.stringify(options),
      isOff ? 0 : 1,
      security,
      JSON.stringify(included),
    );
  }
}
