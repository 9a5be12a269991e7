import { useNativePushNotifications } from 'app/native/useNativePushNotifications';
import { useEffect } from 'react';

export function requestNotificationPermission() {
  return new Promise<boolean>((resolve) => {
    try {
      // The callback form works in every browser.
      void Notification.requestPermission((answer) => resolve(answer === 'granted'));
    } catch {
      resolve(false);
    }
  });
}

/** Asks for permission to show notifications, once after each sign-in and app start. */
export function useInitializePushNotifications() {
  const { initializeNativePushNotifications } = useNativePushNotifications();
  useEffect(() => {
    if (window.hybridShell?.push) return void initializeNativePushNotifications();
    // Firefox and Safari only allow the prompt after a click or key press.
    const ask = () => void requestNotificationPermission();
    window.addEventListener('click', ask, { capture: true, once: true });
    return () => window.removeEventListener('click', ask, { capture: true });
  }, [initializeNativePushNotifications]);
}
