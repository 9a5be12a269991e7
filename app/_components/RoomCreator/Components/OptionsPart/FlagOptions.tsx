/*
 * Turns a list of flag names into checkboxes that show the current options. Ticking or unticking
 * one reports a partial options object with just that flag, already converted to the type that the
 * flag needs.
 */
import { Checkbox } from 'app/_components/FormElements/NewCheckbox';
import type { RoomFlag, RoomOptions } from 'app/_components/RoomCreator/Utils/roomRecord';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';

/**
 * Maps flags to the phrase ids of their labels. A flag passed to the component needs an entry
 * here, since its label is looked up by name.
 */
const LABELS = {
  dont_allow_home_feed_removal: 'loop_option_home_feed',
  users_can_leave_voluntarily: 'loop_option_leave',
  auto_subscribe: 'loop_option_auto_sub_all',
  default_hide_from_home: 'loop_option_default_hide_from_home',
  loop_post_sort: 'loop_option_sort_alpha',
  only_admin_can_create_posts: 'loop_option_only_owners_create',
  prohibit_comments: 'loop_option_prohibit_comments',
  request_loop: 'loop_option_request_loop',
  wiki_room: 'loop_option_wiki_room',
} as const;

/** The server expects numbers for these options, and booleans for the others. */
const NUMBERS: RoomFlag[] = ['dont_allow_home_feed_removal', 'users_can_leave_voluntarily', 'loop_post_sort'];

interface FlagOptionsProps {
  flags: readonly RoomFlag[];
  options: RoomOptions;
  onChange: (changes: Partial<RoomOptions>) => void;
}

/** A checkbox for each option that the room has. */
export function FlagOptions({ flags, options, onChange }: FlagOptionsProps) {
  const { translate } = useTranslation();
  // An undefined flag gets no checkbox, while 0 or false gets an unticked one. The value 'default'
  // is truthy but also counts as unticked. Ticking wiki_room reports true, ticking loop_post_sort
  // reports 1.
  return flags
    .filter((flag) => options[flag] !== undefined)
    .map((flag) => (
      <Checkbox
        key={flag}
        inlineLabel
        label={translate(LABELS[flag])}
        checked={Boolean(options[flag]) && options[flag] !== 'default'}
        onChange={(_event, checked) =>
          onChange({ [flag]: NUMBERS.includes(flag) ? Number(checked) : checked })
        }
      />
    ));
}
