/*
 * Decides which view a calendar opens in, by checking whether the location in the plug-in's
 * options fits the calendar at hand.
 */
import { toInteger } from 'app/_helpers/toInteger';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { CalendarViewType, LocationType } from './types';

interface Options {
  location?: LocationType;
  roomId?: string;
  viewType?: CalendarViewType;
}

/** The view in which a room's calendar, or the calendar of all rooms, opens. */
export function useCalendarDefaultViewPlugin({ roomId }: { roomId?: number }) {
  const { data } = usePlugins({ type: PluginType.CalendarDefaultView });
  const options = (data[0]?.typeSpecificProps ?? {}) as Options;
  // Without a `roomId`, the caller means the calendar of all rooms. For room 7, `main` is false,
  // and `room` is true only if the saved id converts to 7.
  const fits = {
    [LocationType.all]: true,
    [LocationType.main]: roomId === undefined,
    [LocationType.room]: roomId === toInteger(options.roomId ?? 0),
  };
  // A saved view without a location has no effect, and the month is shown.
  const appliesHere = options.location !== undefined && fits[options.location];
  return { defaultView: (appliesHere && options.viewType) || CalendarViewType.month };
}
