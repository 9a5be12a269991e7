import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import type { UserSettings } from 'app/_reducers/userSettingsReducer';
import type { PremadeRoomType } from 'app/types/appSettings';

type Forms = { forms: FormDefinition[] };

/** A new room of a premade kind, with who is signed in as its owner. */
export function roomInfoTemplater(type: PremadeRoomType, userSettings: UserSettings, forms: Forms): RoomInfo {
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
    meta: { auto_archive: { days: 60, folders: [], status: 'inactive' } },
    name: '',
    pinned: 1,
    total_members: 1,
    unread: 0,
    visibility: 'private',
    ...parseTemplateOptions(type, forms),
  };
}

/** An option that the kind doesn't name is none of the room's, so its settings don't offer it. */
function parseTemplateOptions({ name, folders = [], room_options = {} }: PremadeRoomType, forms: Forms) {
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
  return entries.flatMap(({ form: typeName, form_id, folder_name }) => {
    const form = forms.find((known) =>
      form_id ? known.form_id === Number(form_id) : known.form_type_name === typeName,
    );
    return form ? [folderTemplate({ ...form, name: folder_name || form.name })] : [];
  });
}

const folderTemplate = ({ form_id, name }: FormDefinition) => ({
  description: '',
  form_id,
  name,
  subscribe_to_folder: 1,
  wiki: 0,
  folder_id: makeFolderId(),
});

/** Begins with a line, since the ids of saved folders are numbers. */
const makeFolderId = () => `_${Math.random().toString(36).slice(2, 11)}`;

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
