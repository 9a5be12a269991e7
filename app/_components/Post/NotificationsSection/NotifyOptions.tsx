/*
 * Picks the control for a new post by the member's role: three radio buttons for an administrator
 * of the room, otherwise a checkbox that only silences. Both write to the same option in the
 * section's context, so the description next to them follows either one.
 */
import { CheckboxVariant } from 'app/_components/FormElements';
import { Radio } from 'app/_components/FormElements/NewRadio';
import { NotificationType } from 'app/_components/Post/PostContext/types';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms/query/useIsRoomAdmin';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { DoNotNotify } from './DoNotNotify';
import { useNotificationsSectionContext } from './NotificationsSectionContext';

/**
 * Created once for the module. The labels are elements, so their text is still translated when
 * they render.
 */
const options = [
  { label: <Translate id="notify_normally" />, value: NotificationType.notifySubscribedToRoom },
  { label: <Translate id="notify_all_label" />, value: NotificationType.notifyRoom },
  { label: <Translate id="silence_notify_label" />, value: NotificationType.doNotNotify },
];

/** Only administrators of the room can notify all of its members. Everybody can choose to notify nobody. */
export function NotifyOptions({ roomId = 0 }: { roomId?: number }) {
  const { selectedOption, onNotifyOption } = useNotificationsSectionContext();
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  if (!isRoomAdmin) return <DoNotNotify variant={CheckboxVariant.check} />;
  // The cast holds because the values of the radio buttons come from the options above.
  return (
    <Radio
      options={options}
      defaultValue={selectedOption}
      onChange={(event) => onNotifyOption(event.target.value as NotificationType)}
    />
  );
}
