/** Parameters of the server's search and post endpoints, which must not be the name of a field. */
const InvalidNames = (
  'q debug offset limit is_zelto_client folder_id_i folder_id title only_ids type adv_custom_sort ' +
  'adv_sort_relevance form_id_i form_id adv_members adv_search_all_loops loop_id loop_id_i adv_loops ' +
  'adv_exclude_comments adv_start adv_end adv_has_image adv_has_video adv_has_file adv_in_attach notify_author ' +
  'status tags mentions publish edited_timestamp_ignore loop_mention x_hide_from_home email_message_id ' +
  'email_subject_hash method v'
).split(' ');

const stripCharacters = (name: string) => name.replace(/\W/g, '');

const readsAsNumber = (name: string) => !Number.isNaN(Number(name));

/** Properties that every object has are reserved, too, since posts store their values in an object. */
const isReserved = (name: string) => InvalidNames.includes(name) || readsAsNumber(name) || name in {};

/** A valid and unique name: the requested one, with a number if it is taken. */
export function generateName(wanted: string, taken: readonly string[]): string {
  const name = stripCharacters(wanted);
  if (!taken.includes(name)) return name;
  const [, base = name, end = name] = /^(.*)_(.*?)$/.exec(name) ?? [];
  return generateName(`${base}_${(Number.parseInt(end, 10) || 0) + 1}`, taken);
}

/** Converts a typed name to the one that is stored. */
export function checkNameSuggestion(typed: string, taken: readonly string[]) {
  const name = stripCharacters(typed);
  if (isReserved(typed) || (name && isReserved(name))) return generateName(`${typed}_field`, taken);
  return name || typed;
}
