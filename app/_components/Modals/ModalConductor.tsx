import { hideModal } from 'app/_actions/modalActions';
import { preloadable } from 'app/_helpers/preloadable';
import type { LegacyModalProps, LegacyModalType } from 'app/_reducers/modalReducer';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import { type ComponentType, Suspense, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import ModalWrapper from './NewModalWrapper';

/** Else a long sentence would make its dialog as wide as the window. */
const TEXT_WIDTH = '32rem';

const ConfirmModal = ({ body, ...frame }: LegacyModalProps) => (
  <ModalWrapper {...frame}>
    <div className="confirmModalBody" style={{ maxWidth: TEXT_WIDTH }}>
      {body}
    </div>
  </ModalWrapper>
);

const GenericModal = ({ body, style, ...frame }: LegacyModalProps) => (
  <ModalWrapper {...frame}>
    <div
      style={{
        maxWidth: typeof body === 'string' ? TEXT_WIDTH : undefined,
        ...style,
        transform: 'translate3d(0,0,0)',
      }}
    >
      {body}
    </div>
  </ModalWrapper>
);

const MODAL_COMPONENTS: Record<LegacyModalType, ComponentType<LegacyModalProps>> = {
  CONFIRM: ConfirmModal,
  GENERIC: GenericModal,
  ATTACH: preloadable(() => import('./Components/AttachmentModal')),
  MEMBERS: preloadable(() => import('./Components/MembersListModal')),
  DOWNLOAD_NATIVE: preloadable(() => import('./Components/DownloadNative')),
};

/** Draws the dialog that the older screens' store names. It goes with the screen that opened it. */
export default function ModalConductor() {
  const { modalType, modalProps } = useSelector((state: LegacyState) => state.modals);
  const dispatch = useDispatch<LegacyDispatch>();
  useEffect(() => () => dispatch(hideModal()), [dispatch]);
  const Component = modalType && MODAL_COMPONENTS[modalType];
  return (
    Component && (
      <Suspense>
        <Component {...modalProps} />
      </Suspense>
    )
  );
}
