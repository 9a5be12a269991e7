/*
 * Renders the room's options, choosing a component for each by its id. The options come from the
 * room info context, where plug-ins may have added some, and the room's id from the URL.
 */
import {
  StyledHeading,
  StyledSection,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/styledComponents';
import { useRoomInfoContext } from 'app/_views/ListViews/ListTypes/RoomInfo/Context/RoomInfoContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import type { ComponentType } from 'react';
import type { OptionProps } from './OptionButton';
import { DeleteRoom } from './OptionTypes/DeleteRoom';
import { HideShowFeed } from './OptionTypes/HideShowFeed';
import { JoinRoom } from './OptionTypes/JoinRoom';
import { LeaveRoom } from './OptionTypes/LeaveRoom';
import { Link } from './OptionTypes/Link';

/**
 * Holds the ids that need more than a link or a callback. Partial makes a lookup possibly
 * undefined, so the compiler insists on a fallback.
 */
const OptionMap: Partial<Record<string, ComponentType<OptionProps>>> = {
  delete_room: DeleteRoom,
  hide_show_feed: HideShowFeed,
  join_room: JoinRoom,
  leave_room: LeaveRoom,
};

/** The actions that the server offers the member for the room, in its order. */
export function Options() {
  const { options = [] } = useRoomInfoContext();
  const { roomId = '' } = useRouteParams();
  return (
    <StyledSection>
      <StyledHeading as="h2">
        <Translate id="options" />
      </StyledHeading>
      {options.map((option) => {
        // The id leave_room gives LeaveRoom, while an id that isn't in the map gives Link, which
        // follows the option's href or runs its callback.
        const Option = OptionMap[option.id] ?? Link;
        return <Option key={option.id} roomId={roomId} {...option} />;
      })}
    </StyledSection>
  );
}
