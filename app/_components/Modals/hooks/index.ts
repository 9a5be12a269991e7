export { useOpenDownloadReport } from './useOpenDownloadReport';
export { useOpenPostModal } from './useOpenPostModal';
export { useOpenSendReport } from './useOpenSendReport';
export { useOpenUserProfileModal } from './useOpenUserProfileModal';
