/*
 * Turns the dialog type in the legacy Redux store into a component and passes it the stored props.
 * The plain text dialogs are defined here, and the others are imported on demand behind a
 * Suspense. With no type in the store, nothing is rendered.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { preloadable } from 'app/_helpers/preloadable';
import type { LegacyModalProps, LegacyModalType } from 'app/_reducers/modalReducer';
import type { LegacyState } from 'app/_reducers/reducers';
import { type ComponentType, Suspense } from 'react';
import { useSelector } from 'react-redux';
import ModalWrapper from './NewModalWrapper';

/** Keeps a long sentence from making the dialog as wide as the window. */
const TEXT_WIDTH = '32rem';

const ConfirmModal = ({ body, ...frame }: LegacyModalProps) => (
  <ModalWrapper {...frame}>
    <div className="confirmModalBody" style={{ maxWidth: TEXT_WIDTH }}>
      {body}
    </div>
  </ModalWrapper>
);

/**
 * The transform comes after the caller's style, so it can't be overridden. It makes this element
 * the containing block of fixed-position descendants, which are then placed relative to it and not
 * to the window.
 */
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

/**
 * The Record type makes a new legacy type a compile error until it has an entry here.
 */
const MODAL_COMPONENTS: Record<LegacyModalType, ComponentType<LegacyModalProps>> = {
  CONFIRM: ConfirmModal,
  GENERIC: GenericModal,
  ATTACH: preloadable(() => import('./Components/AttachmentModal')),
  MEMBERS: preloadable(() => import('./Components/MembersListModal')),
  DOWNLOAD_NATIVE: preloadable(() => import('./Components/DownloadNative')),
};

/** Renders the dialog that the legacy store selects. */
export default function ModalConductor() {
  const { modalType, modalProps } = useSelector((state: LegacyState) => state.modals);
  const Component = modalType && MODAL_COMPONENTS[modalType];
  return (
    Component && (
      <ErrorBoundary resetKey={modalType}>
        <Suspense>
          <Component {...modalProps} />
        </Suspense>
      </ErrorBoundary>
    )
  );
}
