import { PushNotificationToast } from 'app/_components/ToastNotifications/PushNotificationToast';
import { getParameterByName } from 'app/_helpers/getParameterByName';
import { appRouter } from 'app/_helpers/router/appRouter';
import { goToNotice } from 'app/_helpers/router/goTo';
import { uuid } from 'app/_helpers/uuid';
import type { EnqueueSnackbar } from 'notistack';
import { compareVersionNumbers } from './compareVersionNumbers';
import { isAndroidApp } from './isNative';
import type { PushHandle, PushNotificationData } from './shell';

interface PushNotification {
  data: PushNotificationData;
  pushNotification: PushHandle;
  enqueue: EnqueueSnackbar;
}

/** Older Android apps put the target and the unread count into another property. */
function readNotice(data: PushNotificationData): PushNotificationData {
  const version = window.hybridShell?.buildInfo?.version ?? '';
  if (!isAndroidApp() || !(compareVersionNumbers(version, '3.0.0') < 0)) return data;
  const { id = '' } = data.additionalData;
  const count = getParameterByName('msgcnt', id) || 0;
  return { ...data, count, additionalData: { ...data.additionalData, content_url: id } };
}

/**
 * Shows a notification that arrives while the app is in the foreground. If the member opened the app with it,
 * navigates to its page.
 */
export function handlePushNotification({ data, pushNotification, enqueue }: PushNotification) {
  const notice = readNotice(data);
  // Some phones don't support badges.
  pushNotification.setApplicationIconBadgeNumber(Number(notice.count) || 0).catch(() => undefined);

  const { foreground, content_url: target } = notice.additionalData;
  if (!target) return;
  if (!foreground) {
    goToNotice(target);
  } else if (notice.message && target !== appRouter.current?.state.location.pathname) {
    enqueue('', {
      key: notice['gcm.message_id'] ?? notice.gcm?.message_id ?? uuid(),
      content: (key) => (
        <div>
          <PushNotificationToast id={key} data={notice} />
        </div>
      ),
    });
  }
}
