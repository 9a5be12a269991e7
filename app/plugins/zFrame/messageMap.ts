import { getDevice } from 'app/_helpers/auth';
import { isNative } from 'app/native/isNative';
import { ZFrameAction } from './ZFrameAction';

type Handler = (e: MessageEvent) => void;

/** Sends an embedded page details of the device. */
const handleGetDeviceInfo: Handler = ({ source, data }) => {
  const value = {
    MOBILE: 1,
    TABLET: 2,
    DESKTOP: 3,
    device: getDevice(),
    isNative: isNative(),
    isExternal: false,
  };
  source?.postMessage({ return: 'deviceInfo', plugin: data.plugin, value }, { targetOrigin: '*' });
};

/** Rarely used, so the code loads on demand. */
const handleInAppBrowserOpen: Handler = (e) =>
  void import('./handleInAppBrowserOpen').then(({ handleInAppBrowserOpen: handle }) => handle(e));

const handelOpenSystemFile: Handler = (e) =>
  void import('./handelOpenSystemFile').then(({ handelOpenSystemFile: handle }) => handle(e));

/** Actions that are handled on every page. */
export const messageMap: Record<string, Handler | undefined> = {
  [ZFrameAction.getDeviceInfo]: handleGetDeviceInfo,
  [ZFrameAction.inAppBrowserOpen]: handleInAppBrowserOpen,
  [ZFrameAction.openSystemFile]: handelOpenSystemFile,
};
