/*
 * Shows an email and a push switch for the member's global notification flags. Turning one on
 * saves at once, while turning one off opens a dialog first and saves only from its confirm
 * button. One mutation hook serves both channels, so they share its loading and error state.
 */
import type { NotificationChannel } from '__generated__/globalTypes';
import { Loader } from 'app/_components/elements';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSetUserNotificationSetting } from 'app/graphql/hooks/user/mutations/useSetUserNotificationSetting';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';

interface GlobalNotificationsSettingProps {
  globalEmail: boolean;
  globalPush: boolean;
  userId: number;
}

/** Switches a whole channel on or off. */
export function GlobalNotificationsSetting({
  globalEmail,
  globalPush,
  userId,
}: GlobalNotificationsSettingProps) {
  // The name 'global' addresses the channel as a whole, through the same mutation hook that the
  // rows use with the name of an event.
  const { setUserNotificationSetting, loading, error } = useSetUserNotificationSetting({
    userId,
    settingName: 'global',
  });
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const navigate = useNavigate();
  // The error is part of the hook's state, so an effect reports it when it changes and not again
  // on each render.
  useEffect(() => {
    if (error) enqueueSnackbar(error.message);
  }, [error, enqueueSnackbar]);

  // Opening the dialog saves nothing, and the switch takes its position from the prop, so the
  // channel stays on until the change is confirmed.
  const askToTurnOff = (settingType: NotificationChannel) =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="are_you_sure" /> },
      {
        message: <WarningMessage settingType={settingType} />,
        confirmButtonText: <Translate id="turn_off" />,
        confirmAction: () => setUserNotificationSetting({ settingType, on: false }),
        cancelButtonText: <Translate id="manage_subscriptions" />,
        // The second button is not a plain cancel: it leads to the subscriptions on the member's
        // profile, where single ones can be managed, and leaves the channel on.
        cancelAction: () =>
          void navigate({ pathname: pathTo(routes.profile, { userId }), hash: '#subscriptions' }),
      },
    );
  // Called as a function and not used as a component, since a component defined in here would be a
  // new type on each render and React would remount its checkbox. As loading is shared, both
  // labels show the loader while either channel is saved.
  const render = (
    settingType: NotificationChannel,
    checked: boolean,
    id: 'notification_set_all_email' | 'notification_set_all_push',
  ) => (
    <Checkbox
      variant={CheckboxVariant.switch}
      inlineLabel
      padded
      label={
        <StyledLabel>
          <Translate id={id} />
          {loading && <Loader isRelative size={20} />}
        </StyledLabel>
      }
      checked={checked}
      onChange={(_event, on) =>
        on ? setUserNotificationSetting({ settingType, on }) : askToTurnOff(settingType)
      }
    />
  );
  return (
    <>
      {render('email', globalEmail, 'notification_set_all_email')}
      {render('push', globalPush, 'notification_set_all_push')}
    </>
  );
}

/**
 * The message of the dialog. Both channels use the same two phrases, and setting_type fills in
 * which one is meant.
 */
export function WarningMessage({ settingType }: { settingType: NotificationChannel }) {
  const { app_name } = useAppSettings();
  return (
    <>
      <Translate
        id="turn_off_email_notification_msg"
        extraProps={{ setting_type: settingType, app_name: app_name ?? '' }}
      />
      <br />
      <Translate id="click_manage_subscriptions" extraProps={{ setting_type: settingType }} />
    </>
  );
}

const StyledLabel = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;
