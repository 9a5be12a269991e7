export { isNative } from './isNative';
export { NativeAppVersionManagement } from './NativeAppVersionManagement';
export { useNativeContext } from './NativeContext';
export { NativeContextProvider } from './NativeContextProvider';
export { nativeUpload } from './nativeUpload';
export { openExternalLink } from './openExternalLink';
export { useNativePushNotifications } from './useNativePushNotifications';
export { writeToLocalAndLaunchFile } from './writeToLocalAndLaunchFile';
