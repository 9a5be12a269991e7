/*
 * Shows a switch that is on when the member's saved homefeedList equals the given type. Turning it
 * on saves that type, so an instance for another type shows as off once the settings hold the new
 * value.
 */
import type { HomefeedListType } from '__generated__/globalTypes';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSetUserClientHomefeedSettings } from 'app/graphql/hooks/user/mutations/useSetUserClientHomefeedSettings';
import { useUserClientSettings } from 'app/graphql/hooks/user/query/useUserClientSettings';

interface HomefeedListSwitchSettingProps {
  type: HomefeedListType;
  userId: number;
}

/** Sets the list that the home page opens with. It can only be switched off by selecting the other one. */
export function HomefeedListSwitchSetting({ type, userId }: HomefeedListSwitchSettingProps) {
  const { data: settings } = useUserClientSettings({ userId });
  const { setUserClientHomefeedSettings } = useSetUserClientHomefeedSettings({ userId });
  const tab = useTranslate({ id: type === 'postList' ? 'home' : 'notifications' });
  const label = useTranslate({ id: 'set_as_default_homefeed_view', extraProps: { tab } });
  const toastFailure = useFailureToast();
  // Settings without an id render nothing, rather than a switch that looks off because no list
  // matches.
  if (settings.id === undefined) return null;
  // When the switch is turned off, checked is false and the && ends there, so nothing is sent. The
  // empty catch keeps a rejection from going unhandled.
  return (
    <Checkbox
      variant={CheckboxVariant.switch}
      inlineLabel
      padded
      label={label}
      checked={settings.homefeedList === type}
      onChange={(_event, checked) =>
        checked && void toastFailure(setUserClientHomefeedSettings(type)).catch(() => undefined)
      }
    />
  );
}
