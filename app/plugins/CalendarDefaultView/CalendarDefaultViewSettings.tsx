/*
 * Lets an administrator choose the view in which calendars open, and which calendars that applies
 * to. The fields get their settings from a nested context, whose `setOption` stores the location
 * along with each change.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { ChoiceOption, TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { PluginSettingsContext, usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { CalendarViewType, LocationType } from './types';

/**
 * Each enum value doubles as the translation id of its label.
 */
const CalendarViewOptions = Object.values(CalendarViewType).map((value) => ({
  value,
  label: <Translate id={value} />,
}));

const locationTypeOptions = [
  { value: LocationType.all, label: <Translate id="all_calendars" /> },
  { value: LocationType.main, label: <Translate id="main_calendar" /> },
  { value: LocationType.room, label: <Translate id="room_calendar" /> },
];

export default withUpdatePluginSettingsWrapper(() => {
  const settings = usePluginSettings();
  // Until a location is saved, the room calendar is assumed, so the field for the room id shows
  // from the start.
  const { location = LocationType.room } = settings.options;
  // Saves the selected calendars with every other option, since the view has no effect without them.
  const setOption: typeof settings.setOption = (option) => {
    // Must come first: if the location itself changes from `room` to `main`, this sets `room` and
    // the next call sets `main`. In reverse order, the old value would win.
    settings.setOption({ name: 'location', value: location });
    settings.setOption(option);
  };
  return (
    <PluginSettingsContext value={{ ...settings, setOption }}>
      <ChoiceOption
        name="viewType"
        label={<Translate id="default_calendar_view" />}
        options={CalendarViewOptions}
      />
      <ChoiceOption
        name="location"
        label={<Translate id="which_cal" />}
        unset={LocationType.room}
        options={locationTypeOptions}
      />
      {location === LocationType.room && <TextOption name="roomId" label={<Translate id="room_id" />} />}
    </PluginSettingsContext>
  );
});
