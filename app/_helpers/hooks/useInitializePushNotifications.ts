import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useEffect } from 'react';

export function requestNotificationPermission() {
  return new Promise<boolean>((resolve) => {
    try {
      // The older form with a callback, which every browser still understands.
      void Notification.requestPermission((answer) => resolve(answer === 'granted'));
    } catch {
      resolve(false);
    }
  });
}

/** Prepares the way for notices, once for each sign-in and each start of the app. */
export function useInitializePushNotifications() {
  const { initializeNativePushNotifications } = useNativePushNotifications();
  useEffect(() => {
    if (window.hybridShell?.push) return void initializeNativePushNotifications();
    // Firefox and Safari refuse the question unless the member has just done something.
    const ask = () => void requestNotificationPermission();
    window.addEventListener('click', ask, { capture: true, once: true });
    return () => window.removeEventListener('click', ask, { capture: true });
  }, [initializeNativePushNotifications]);
}
