import './shell';

/** The one test for running in the phone app: only there does the shell's bridge script exist. */
export function isNative() {
  return window.hybridShell !== undefined;
}

export function isAndroidApp() {
  return window.hybridShell?.device?.platform === 'Android';
}
