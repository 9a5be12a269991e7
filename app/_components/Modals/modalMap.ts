import { preloadable } from 'app/_helpers/preloadable';
import type { ComponentType } from 'react';
import { ModalType } from './ModalType';

// Each body takes the properties that its openers pass, which the stack hands on unseen.
type ModalBody = ComponentType<{ closeModal: () => void }>;
type BodyModule = () => Promise<{ default: ComponentType<never> }>;

const load = (module: BodyModule) => preloadable(module as () => Promise<{ default: ModalBody }>);

/** The body of each dialog, loaded when it is first opened. */
export const modalMap: Partial<Record<ModalType, ModalBody>> = {
  [ModalType.autoLogout]: load(() => import('./modalBodies/AutoLogoutModalBody')),
  [ModalType.captureFile]: load(() => import('./modalBodies/CaptureFileModalBody')),
  [ModalType.changeLockedRoom]: load(() => import('./modalBodies/ChangeLockedRoomModalBody')),
  [ModalType.confirmAction]: load(() => import('./modalBodies/ConfirmActionModalBody')),
  [ModalType.downloadOverlay]: load(() => import('./modalBodies/DownloadOverlayModalBody')),
  [ModalType.editRoomName]: load(() => import('./modalBodies/EditRoomNameModalBody')),
  [ModalType.folderEmail]: load(() => import('./modalBodies/FolderEmailModalBody')),
  [ModalType.imagePreview]: load(() => import('./modalBodies/ImagePreviewModalBody')),
  [ModalType.iframe]: load(() => import('./modalBodies/IframeModalBody')),
  [ModalType.information]: load(() => import('./modalBodies/InformationModalBody')),
  [ModalType.manageDraft]: load(() => import('./modalBodies/ManageDraftModalBody')),
  [ModalType.pdfPreview]: load(() => import('./modalBodies/PdfPreviewModalBody')),
  [ModalType.prerequisites]: load(() => import('./modalBodies/PrerequisitesModalBody')),
  [ModalType.roomMembers]: load(() => import('./modalBodies/RoomMembersModalBody')),
  [ModalType.showHide]: load(() => import('./modalBodies/ShowHideModalBody')),
  [ModalType.subscribeSearch]: load(() => import('./modalBodies/SubscribeToSearchModalBody')),
  [ModalType.userProfile]: load(() => import('./modalBodies/UserProfileModalBody')),
  [ModalType.viewPost]: load(() => import('./modalBodies/ViewPostModalBody')),
};
