import { preloadable } from 'app/_helpers/preloadable';
import type { ComponentProps } from 'react';
import { ModalType } from './ModalType';

/** The content of each dialog. It loads when the dialog first opens. */
export const modalMap = {
  [ModalType.attachFile]: preloadable(() => import('./modalBodies/FileAttachmentModalBody')),
  [ModalType.autoLogout]: preloadable(() => import('./modalBodies/AutoLogoutModalBody')),
  [ModalType.captureFile]: preloadable(() => import('./modalBodies/CaptureFileModalBody')),
  [ModalType.changeLockedRoom]: preloadable(() => import('./modalBodies/ChangeLockedRoomModalBody')),
  [ModalType.chatRoomCreator]: preloadable(() => import('./modalBodies/ChatRoomCreatorModalBody')),
  [ModalType.confirmAction]: preloadable(() => import('./modalBodies/ConfirmActionModalBody')),
  [ModalType.downloadOverlay]: preloadable(() => import('./modalBodies/DownloadOverlayModalBody')),
  [ModalType.downloadReport]: preloadable(() => import('./modalBodies/DownloadReportModalBody')),
  [ModalType.editMenuItem]: preloadable(() => import('./modalBodies/MenuEditorEditItemModalBody')),
  [ModalType.editRoomName]: preloadable(() => import('./modalBodies/EditRoomNameModalBody')),
  [ModalType.externalSync]: preloadable(() => import('./modalBodies/ExternalSyncModalBody')),
  [ModalType.folderEmail]: preloadable(() => import('./modalBodies/FolderEmailModalBody')),
  [ModalType.imagePreview]: preloadable(() => import('./modalBodies/ImagePreviewModalBody')),
  [ModalType.iframe]: preloadable(() => import('./modalBodies/IframeModalBody')),
  [ModalType.information]: preloadable(() => import('./modalBodies/InformationModalBody')),
  [ModalType.learnersFilter]: preloadable(() => import('./modalBodies/LearnersFilterModalBody')),
  [ModalType.linkClipboard]: preloadable(() => import('./modalBodies/LinkClipboardModalBody')),
  [ModalType.manageDraft]: preloadable(() => import('./modalBodies/ManageDraftModalBody')),
  [ModalType.manageViewerInput]: preloadable(() => import('./modalBodies/ManageViewerInputModalBody')),
  [ModalType.pdfPreview]: preloadable(() => import('./modalBodies/PdfPreviewModalBody')),
  [ModalType.prerequisites]: preloadable(() => import('./modalBodies/PrerequisitesModalBody')),
  [ModalType.roomMembers]: preloadable(() => import('./modalBodies/RoomMembersModalBody')),
  [ModalType.sendReport]: preloadable(() => import('./modalBodies/SendReportModalBody')),
  [ModalType.showHide]: preloadable(() => import('./modalBodies/ShowHideModalBody')),
  [ModalType.subscribeSearch]: preloadable(() => import('./modalBodies/SubscribeToSearchModalBody')),
  [ModalType.taskUserFilter]: preloadable(() => import('./modalBodies/TaskUserFilterModalBody')),
  [ModalType.trainingDashboardLearners]: preloadable(
    () => import('./modalBodies/TrainingDashboardLearnersBody'),
  ),
  [ModalType.userProfile]: preloadable(() => import('./modalBodies/UserProfileModalBody')),
  [ModalType.viewPost]: preloadable(() => import('./modalBodies/ViewPostModalBody')),
} satisfies Record<ModalType, unknown>;

/** The props that the caller of `openModal` passes to a dialog's content. */
export type ModalBodyProps<Type extends ModalType> = Omit<
  ComponentProps<(typeof modalMap)[Type]>,
  'closeModal'
>;
