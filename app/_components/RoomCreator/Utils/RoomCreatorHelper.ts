/*
 * Supplies the wizard's data logic, separate from its components. A template and the available
 * forms become an initial room, the folder helpers return changed copies of the folder list, and
 * cleanStateForSaving merges the opened room with the edited values. The form types found in the
 * folders determine which post lists and tabs can be chosen and which are the default. Folders
 * refer to forms by form_id, so finding a folder's type needs the list of forms as well.
 */
import type { IconDefinition } from '@fortawesome/free-regular-svg-icons';
import { faCalendar } from '@fortawesome/free-regular-svg-icons/faCalendar';
import { faCalendarCheck } from '@fortawesome/free-regular-svg-icons/faCalendarCheck';
import { faComment } from '@fortawesome/free-regular-svg-icons/faComment';
import { faFileLines } from '@fortawesome/free-regular-svg-icons/faFileLines';
import { faMessage } from '@fortawesome/free-regular-svg-icons/faMessage';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { faBullhorn } from '@fortawesome/free-solid-svg-icons/faBullhorn';
import { faBullseye } from '@fortawesome/free-solid-svg-icons/faBullseye';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { faUserGroup } from '@fortawesome/free-solid-svg-icons/faUserGroup';
import { faVideo } from '@fortawesome/free-solid-svg-icons/faVideo';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { bareRecord } from 'app/_helpers/bareRecord';
import { makeDraftId } from 'app/_helpers/makeDraftId';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import type { UserSettings } from 'app/_reducers/userSettingsReducer';
import type { PremadeRoomType } from 'app/types/appSettings';
import type { AutoArchive, PeopleSearchHit, RoomCreatorFolder, RoomCreatorState } from './roomRecord';

type Forms = { forms: FormDefinition[] };

/**
 * Also the fallback wherever a room has no rule, both in the settings and on saving. The object is
 * shared between rooms, so copy it instead of changing it in place.
 */
export const NO_ARCHIVING: AutoArchive = { days: 60, folders: [], status: 'inactive' };

/** Creates a room from a template, with the signed-in member as its owner. */
export function roomInfoTemplater(type: PremadeRoomType, userSettings: UserSettings, forms: Forms): RoomInfo {
  // The template's part is spread last, so a key present in both parts would take the template's
  // value, even an undefined one.
  return {
    admins: extractUserSettings(userSettings),
    can_loop_notify: 1,
    contains_events: 0,
    default_hide_from_home: 0,
    description: '',
    external_members: 0,
    is_admin: 1,
    is_member: 1,
    loop_icon: '',
    members: '',
    meta: { auto_archive: NO_ARCHIVING },
    name: '',
    pinned: 1,
    total_members: 1,
    unread: 0,
    visibility: 'private',
    ...parseTemplateOptions(type, forms),
  };
}

/** Options that the template doesn't have aren't shown in the settings. */
function parseTemplateOptions({ name, folders = [], room_options = {} }: PremadeRoomType, forms: Forms) {
  // The first two options fall back to 0 and are never undefined; the other flags stay undefined
  // if the template omits them, and FlagOptions then skips them. The single setting
  // loopEditAutoSubscribe fills both auto_subscribe and subscribed_to_loop.
  return {
    only_admin_can_create_posts: room_options.loopEditAdminOnly || 0,
    dont_allow_home_feed_removal: room_options.loopEditAllowHomeFeedRemoval || 0,
    auto_subscribe: room_options.loopEditAutoSubscribe,
    subscribed_to_loop: room_options.loopEditAutoSubscribe,
    prohibit_comments: room_options.loopEditProhibitComments,
    loop_post_sort: room_options.loopEditSort,
    users_can_leave_voluntarily: room_options.loopEditUnLeavable,
    wiki_room: room_options.loopEditWikiRoom,
    loop_type: name,
    request_loop: room_options.requestLoop,
    folders: parseTemplateFolders(folders, forms),
  };
}

function parseTemplateFolders(entries: NonNullable<PremadeRoomType['folders']>, { forms }: Forms) {
  // An entry without a matching form yields an empty array, which flatMap removes, so the room
  // simply starts without that folder.
  return entries.flatMap(({ form: typeName, form_id, folder_name }) => {
    // A form_id takes precedence over the type. Number is needed because the strict comparison
    // would fail for an id given as a string. Without a form_id, the first form of the type is
    // used.
    const form = forms.find((known) =>
      form_id ? known.form_id === Number(form_id) : known.form_type_name === typeName,
    );
    return form ? [folderTemplate({ ...form, name: folder_name || form.name })] : [];
  });
}

/**
 * The draft id is how updateFolderInfo, removeFolder and remoteUpdateForm find the folder later,
 * so each folder needs its own.
 */
const folderTemplate = ({ form_id, name }: FormDefinition) => ({
  description: '',
  form_id,
  name,
  subscribe_to_folder: 1,
  wiki: 0,
  folder_id: makeDraftId(),
});

/**
 * Gives the signed-in user the shape of a search hit, so that the owner fits into the same list as
 * people picked in the wizard. The type 'users' later puts the entry under user_ids on saving.
 */
const extractUserSettings = (user: UserSettings) => [
  {
    alias: user.alias,
    display_user_name: user.display_user_name,
    email: user.email,
    first_name: user.first_name,
    highlights: [],
    last_name: user.last_name,
    profile_post_id_i: user.profile_post_id,
    type: 'users',
    user_avatar_src_t: user.user_avatar_src,
    user_id: user.user_id,
    _id: `users_${user.user_id}`,
  },
];

/** Updates a folder. Does nothing if the folder was removed. */
export const updateFolderInfo = (
  folders: RoomCreatorFolder[],
  folderId: RoomCreatorFolder['folder_id'],
  loop_id: number,
  info: Partial<RoomCreatorFolder>,
) => folders.map((folder) => (folder.folder_id === folderId ? { ...folder, ...info, loop_id } : folder));

/**
 * Returns a new array and leaves the given one unchanged. An id that matches no folder removes
 * nothing.
 */
export const removeFolder = (folders: RoomCreatorFolder[], folderId: RoomCreatorFolder['folder_id']) =>
  folders.filter(({ folder_id }) => folder_id !== folderId);

/** Adds a folder with the discussion form, or the first available one. */
export function addNewFolder(folders: RoomCreatorFolder[], forms: FormDefinition[]): RoomCreatorFolder[] {
  // If cleanForms leaves no form to fall back on, form is undefined and the folder is added
  // without a form_id.
  const form = forms.find(({ form_type_name }) => form_type_name === 'discussion') ?? cleanForms(forms)[0];
  const added = { loop_id: 'temp', name: '', folder_id: makeDraftId(), startAnimation: true } as const;
  return [...folders, { ...added, form_id: form?.form_id }];
}

/** Assigns a newly created form to the folder that it was created for. */
export function remoteUpdateForm(
  { roomInfo, customizeFromFolderID }: { roomInfo: RoomInfo; customizeFromFolderID?: number | string | null },
  form_id: number,
): RoomInfo {
  // A room without folders counts as having an empty list, so the result has a folders array in
  // any case.
  const folders = (roomInfo.folders ?? []) as RoomCreatorFolder[];
  // Ids are compared strictly: the string '12' wouldn't match the number 12.
  const change = (folder: RoomCreatorFolder) =>
    folder.folder_id === customizeFromFolderID ? { ...folder, form_id } : folder;
  return { ...roomInfo, folders: folders.map(change) };
}

/** The request body of a save: the opened room with the wizard's values on top. */
export function cleanStateForSaving(
  roomInfo: RoomInfo,
  { admins, members, options, ...others }: RoomCreatorState,
): RoomInfo {
  // The request carries auto_archive as days or false, unlike the rule object in meta. An active
  // rule of 30 days adds 30 and an inactive one adds false, while empty or zero days add no key at
  // all.
  const { days, status } = options.meta.auto_archive ?? NO_ARCHIVING;
  // Later entries win: the wizard's options replace the room's values, then come the archive value
  // and the id lists, and the remaining wizard fields are applied last.
  return {
    ...roomInfo,
    ...options,
    ...(days && { auto_archive: status === 'active' ? days : false }),
    admins: getMemberAndGroupIdsFromSearchPayloads(admins),
    members: getMemberAndGroupIdsFromSearchPayloads(members),
    ...others,
  };
}

/** Members, groups and email addresses without an account, each as a comma-separated list. */
function getMemberAndGroupIdsFromSearchPayloads(people: PeopleSearchHit[]) {
  // The three tests exclude each other and together cover all cases, so a hit lands in exactly one
  // list. A hit with a user_id counts as a member whatever its type is.
  const isMember = ({ type, user_id }: PeopleSearchHit) => type === 'users' || user_id !== undefined;
  const isGroup = (hit: PeopleSearchHit) => !isMember(hit) && /^groups?$/.test(hit.type);
  const isUnknown = (hit: PeopleSearchHit) => !isMember(hit) && !isGroup(hit);
  // A group id loses everything up to its first hyphen: 'groups-17' becomes '17', and an id
  // without a hyphen stays as it is. Without hits, a list is an empty string.
  return {
    user_ids: people
      .filter(isMember)
      .map(({ user_id }) => user_id)
      .join(','),
    group_ids: people
      .filter(isGroup)
      .map(({ id }) => String(id).replace(/^[^-]*-/, ''))
      .join(','),
    unknowns: people
      .filter(isUnknown)
      .map(({ name }) => name)
      .join(','),
  };
}

/** The forms that can be chosen for folders. */
export const cleanForms = (forms: FormDefinition[]) =>
  forms.filter(({ folder_creation_permissions }) => folder_creation_permissions !== 'system');

/** The form types of the folders, without duplicates. */
export function getUniqueFormTypeNameForFolderList(folders: RoomCreatorFolder[], forms: FormDefinition[]) {
  // A folder whose form isn't in the list contributes no type, because flatMap flattens the empty
  // array away.
  const types = folders.flatMap(
    (folder) => forms.find(({ form_id }) => form_id === folder.form_id)?.form_type_name ?? [],
  );
  // A Set keeps the order of first occurrence: task, event, task becomes task, event.
  return [...new Set(types)];
}

export const hasFormType = (folders: RoomCreatorFolder[], forms: FormDefinition[], typeName: string) =>
  getUniqueFormTypeNameForFolderList(folders, forms).includes(typeName);

/** The post list, the tab or both that the forms of a type add to a room. */
const DEFAULT_VIEWS = [
  { types: ['targeted'], list: 'targeted' },
  { types: ['policy'], tab: 'policy' },
  { types: ['event', 'event_vo'], list: 'upcomingEvents', tab: 'events' },
  { types: ['task'], list: 'openTasksMine', tab: 'tasks' },
  { types: ['help_desk'], list: 'allOpen', tab: 'helpDesk' },
  { types: ['training'], tab: 'training' },
] as const;

/**
 * Results follow the order of the table, not of the folders. An entry appears once even if several
 * of its types match, so event and event_vo together give a single events tab.
 */
const defaultViewsOf = (formTypes: string[]) =>
  DEFAULT_VIEWS.filter(({ types }) => types.some((type) => formTypes.includes(type)));

export function getAllPossibleRoomEntryTabAndListForFormTypes(formTypes: string[]) {
  const defaultViews = defaultViewsOf(formTypes);
  // The fixed entries come first, so neither list is ever empty and the first value can serve as a
  // fallback. An entry adds only what it defines: policy adds a tab but no list, and targeted a
  // list but no tab.
  return {
    postListDefaultOptions: [
      'room' as const,
      ...defaultViews.flatMap((entry) => ('list' in entry ? [entry.list] : [])),
    ],
    roomTabDefaultOptions: [
      'details' as const,
      'analytics' as const,
      ...defaultViews.flatMap((entry) => ('tab' in entry ? [entry.tab] : [])),
    ],
  };
}

/** A room opens with the list or tab of its form type only if it has a single type. */
export function getDefaultRoomEntryTabAndListForFormTypes(formTypes: string[]) {
  // No type, several types or a single type outside the table all leave this undefined, which
  // gives 0 and details. A lone help_desk gives allOpen and helpDesk, and a lone training gives 0
  // and training.
  const [only] = formTypes.length === 1 ? defaultViewsOf(formTypes) : [];
  return {
    postListDefault: only && 'list' in only ? only.list : 0,
    roomTabDefault: only && 'tab' in only ? only.tab : 'details',
  };
}

/**
 * Keys have to equal the template's name exactly, including case and spaces, or the lookup falls
 * back to the message icon.
 */
const templateIconMap: Partial<Record<string, IconDefinition>> = bareRecord({
  Discussion: faComment,
  Training: faGraduationCap,
  Policy: faFileLines,
  'Event Scheduling': faCalendarCheck,
  'Non-RSVP Events': faCalendar,
  'Help Desk': faTicket,
  'Video Library': faVideo,
  Task: faSquareCheck,
  Announcements: faBullhorn,
  'Document Library': faFileLines,
  'Group Tasks': faUserGroup,
  'Audience Targeting': faBullseye,
});

export const getTemplateIcon = (name: string) => templateIconMap[name] ?? faMessage;
