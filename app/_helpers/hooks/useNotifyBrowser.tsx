import { AppNotificationToast } from 'app/_components/ToastNotifications/AppNotificationToast';
import { appRouter } from 'app/_helpers/router/appRouter';
import { goToNotice } from 'app/_helpers/router/goTo';
import { stripTags } from 'app/_helpers/stripTags';
import { uuid } from 'app/_helpers/uuid';
import { isNative } from 'app/native/isNative';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { isNotifyingTab } from './useNotifyingTab';

interface BrowserNotice {
  title: string;
  /** May contain HTML. */
  body: string;
  iconUrl?: string | null;
  /** A path in the app. */
  route: string;
}

function showSystemNotice(title: string, route: string, options: NotificationOptions) {
  try {
    const notice = new Notification(title, options);
    notice.onclick = () => {
      goToNotice(route);
      window.focus();
      notice.close();
    };
    return true;
  } catch {
    // Some mobile browsers have the API, but throw when they create a notification.
    return false;
  }
}

/**
 * Notifies the member in one of their tabs: with a system notification if it is in the background, otherwise with a
 * toast.
 */
export function useNotifyBrowser() {
  const { enqueueSnackbar } = useSnackbar();
  const notifyBrowser = useCallback(
    async ({ title, body, route, iconUrl }: BrowserNotice) => {
      // The phone app receives the same as a push notification.
      if (isNative() || !(await isNotifyingTab())) return;
      const payload = { body: stripTags(body), icon: iconUrl ?? undefined, data: { url: route } };
      if (!document.hasFocus() && showSystemNotice(title, route, payload)) return;
      if (appRouter.current?.state.location.pathname === route) return;
      enqueueSnackbar('', {
        key: uuid(),
        content: (key) => (
          <div>
            <AppNotificationToast snackbarKey={key} title={title} payload={payload} />
          </div>
        ),
      });
    },
    [enqueueSnackbar],
  );
  return { notifyBrowser };
}
