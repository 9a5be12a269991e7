/*
 * Registers the phone for push notifications and passes those that arrive to
 * `handlePushNotification`. Once `initializeNativePushNotifications` has run, the plug-in's
 * "registration" event leads to a POST of the device's data. That registration also stays in a
 * module variable, from which `registerDeviceAgain` repeats the POST after `deregisterDevice`.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { CONFIG } from 'app/config';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { handlePushNotification } from './handlePushNotification';
import type { PushOptions } from './shell';

const OPTIONS: PushOptions = {
  android: { senderID: CONFIG.androidPushId, icon: 'notif_icon' },
  ios: { alert: 'true', badge: 'true', sound: 'true' },
  windows: {},
};

/**
 * Outlives the components that use the hook. While it is undefined, `registerDeviceAgain` does
 * nothing.
 */
let lastRegistration: { registrationId: string } | undefined;

/** Sends the tenant's server the device id for this member's push notifications. */
async function pushRegistration(registration: { registrationId: string }) {
  // Stored before the request, so that a registration whose POST fails can still be repeated.
  lastRegistration = registration;
  const { registrationId } = registration;
  const { device, buildInfo } = window.hybridShell ?? {};
  try {
    await getRestClient().post('/user_devices.json', {
      uuid: device?.uuid,
      device_token: registrationId,
      platform: device?.platform,
      os_version: device?.version,
      model: device?.model,
      bundle_id: buildInfo?.packageId,
      app_version: buildInfo?.version,
      debug: buildInfo?.isDebug ? 1 : 0,
    });
  } catch {
    // The app registers again when it starts next time.
  }
}

/** Stops push notifications for this device. Needs the session keys that it was registered with. */
async function deregisterDevice() {
  const uuid = window.hybridShell?.device?.uuid;
  // Without a device id, as in a browser, no request is sent. Unlike in `pushRegistration`, a
  // failed request rejects, so the caller has to handle it.
  if (uuid) await getRestClient().delete('/unregister/1/user_devices/1', { uuid, method: 'delete' });
}

/** Undoes the last deregistration. */
async function registerDeviceAgain() {
  if (lastRegistration) await pushRegistration(lastRegistration);
}

export function useNativePushNotifications() {
  const { enqueueSnackbar } = useSnackbar();
  const initializeNativePushNotifications = useCallback(async () => {
    const pushNotification = window.hybridShell?.push?.init(OPTIONS);
    // A browser or a build without the push plug-in ends here, with no listeners.
    if (!pushNotification) return;
    pushNotification.on('registration', (registration) => void pushRegistration(registration));
    pushNotification.on('notification', (data) =>
      handlePushNotification({ data, pushNotification, enqueue: enqueueSnackbar }),
    );
  }, [enqueueSnackbar]);
  return { initializeNativePushNotifications, deregisterDevice, registerDeviceAgain };
}
