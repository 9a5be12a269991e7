/*
 * Offers a fixed choice of inactivity times and saves the selected one at once. The selected value
 * comes from the parent and isn't copied into state here.
 */
import { Select } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSetUserChatInactiveTimeMinutes } from 'app/graphql/hooks/user/mutations/useSetUserChatInactiveTimeMinutes';

const options = [0, 1, 2, 5, 15, 20, 30].map((value) => ({
  value,
  label:
    value === 0
      ? 'Immediately'
      : `after I've been inactive for ${value} ${value === 1 ? 'minute' : 'minutes'}`,
}));

interface ChatInactivitySettingProps {
  userId: number;
  chatInactiveTimeMinutes: number;
}

/** How long a member has to be inactive before chat messages send notifications. */
export function ChatInactivitySetting({ userId, chatInactiveTimeMinutes }: ChatInactivitySettingProps) {
  const { setUserChatInactiveTimeMinutes } = useSetUserChatInactiveTimeMinutes({ userId });
  const toastFailure = useFailureToast();
  // A select element reports its value as a string, so "15" is turned into 15 for the mutation.
  // The empty catch keeps a rejection from going unhandled.
  return (
    <Select
      label={<Translate id="inChatLabel" />}
      options={options}
      value={chatInactiveTimeMinutes}
      onChange={({ target }) =>
        void toastFailure(setUserChatInactiveTimeMinutes(Number(target.value))).catch(() => undefined)
      }
    />
  );
}
