/*
 * Lets an administrator edit the options of the viewer report: where the button appears, its label
 * and, if needed, the room. The field names match the keys of WhoViewedOptions, which
 * WhoViewedDownloader reads, so a key has to be renamed in both places.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { ChoiceOption, TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { ShowOnPostType } from './types';

const ShowOnPostOptions = [
  { value: ShowOnPostType.all, label: <Translate id="all_posts" /> },
  { value: ShowOnPostType.roomId, label: <Translate id="by_room_id" /> },
];

export default withUpdatePluginSettingsWrapper(() => {
  // Read here only to show the room field when posts are chosen by room. An unset value hides it,
  // in line with the default of all posts.
  const { showOnPost } = usePluginSettings().options;
  return (
    <>
      <ChoiceOption
        name="showOnPost"
        label={<Translate id="show_on_posts" />}
        unset={ShowOnPostType.all}
        options={ShowOnPostOptions}
      />
      <TextOption name="modalLabel" label={<Translate id="modal_label" />} />
      {showOnPost === ShowOnPostType.roomId && (
        <TextOption name="roomId" label={<Translate id="room_id" />} />
      )}
    </>
  );
});
