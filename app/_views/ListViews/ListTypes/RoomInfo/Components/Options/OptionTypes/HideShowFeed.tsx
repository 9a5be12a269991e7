/*
 * Switches between two mutations with one button. The flag from the room info context decides the
 * label, the icon and the mutation together, so they can't disagree. The label and icon of the
 * option itself are not used.
 */
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Glyph } from 'app/_components/Icon/Glyph';
import {
  OptionButton,
  type OptionProps,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/OptionButton';
import { useConfirmedOption } from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/useConfirmedOption';
import { useRoomInfoContext } from 'app/_views/ListViews/ListTypes/RoomInfo/Context/RoomInfoContext';
import { useSetHideRoomPostsFromHomefeed, useSetShowRoomPostsInHomefeed } from 'app/graphql/hooks/rooms';

/** Hides the room's posts in the member's home feed, or shows them again. */
export function HideShowFeed({ roomId }: OptionProps) {
  const { showPostsInHomeFeed } = useRoomInfoContext();
  // Both hooks run on each render because React forbids conditional hooks; the flag then picks
  // which mutation the dialog gets.
  const { setHideRoomPostsFromHomefeed, loading: isHiding } = useSetHideRoomPostsFromHomefeed({ roomId });
  const { setShowRoomPostsInHomefeed, loading: isShowing } = useSetShowRoomPostsInHomefeed({ roomId });
  // The label names the action, not the current state: true gives home_feed_hide with the
  // crossed-out eye and the hiding mutation.
  const label = showPostsInHomeFeed ? 'home_feed_hide' : 'home_feed_show';
  const ask = useConfirmedOption({
    label,
    confirmAction: showPostsInHomeFeed ? setHideRoomPostsFromHomefeed : setShowRoomPostsInHomefeed,
  });
  // The spinner replaces the eye while either mutation runs. Undefined makes OptionButton fall
  // back to the named icon.
  return (
    <OptionButton
      label={label}
      icon={showPostsInHomeFeed ? 'faEyeSlash' : 'faEye'}
      iconComponent={isHiding || isShowing ? <Glyph icon={faSpinner} spin /> : undefined}
      onClick={ask}
    />
  );
}
