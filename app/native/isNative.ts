import './shell';

/** Whether this is the phone app: only its shell adds the bridge script. */
export function isNative() {
  return window.hybridShell !== undefined;
}

export function isAndroidApp() {
  return window.hybridShell?.device?.platform === 'Android';
}
