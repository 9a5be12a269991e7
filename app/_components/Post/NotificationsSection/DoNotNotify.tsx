/*
 * Shows one checkbox that silences the post through the section's context. Checking it selects
 * doNotNotify. Clearing it selects notifySubscribedToRoom whatever was selected before, so an
 * earlier notifyRoom doesn't come back.
 */
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { NotificationType } from 'app/_components/Post/PostContext/types';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useNotificationsSectionContext } from './NotificationsSectionContext';

export function DoNotNotify({ variant = CheckboxVariant.switch }: { variant?: CheckboxVariant }) {
  const { selectedOption, onNotifyOption } = useNotificationsSectionContext();
  return (
    <Checkbox
      variant={variant}
      inlineLabel
      padded
      label={<Translate id="silence_notify_label" />}
      checked={selectedOption === NotificationType.doNotNotify}
      onChange={(_event, checked) =>
        onNotifyOption(checked ? NotificationType.doNotNotify : NotificationType.notifySubscribedToRoom)
      }
    />
  );
}
