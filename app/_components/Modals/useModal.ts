import { createContext, type ReactNode, useContext } from 'react';
import type { ModalType } from './ModalType';
import type { ModalBodyProps } from './modalMap';

export enum ModalTransition {
  slide = 0,
  fade = 1,
}

/** The props of the dialog box around the content. */
export interface FrameProps {
  title?: ReactNode;
  /** Only the content can close it. */
  permanent?: boolean;
  /** Covers the whole window, without a title and close button. */
  fullScreen?: boolean;
  transition?: ModalTransition;
  secondary?: boolean;
  noPadding?: boolean;
  width?: string;
  hideCloseButton?: boolean;
}

/** Requires the content's props if it has any mandatory ones. */
type OpenerArguments<BodyProps> = object extends BodyProps
  ? [modalProps?: FrameProps, modalBodyProps?: BodyProps]
  : [modalProps: FrameProps, modalBodyProps: BodyProps];

export interface ModalActions {
  /** Opens a dialog above the others. Returns a function that closes it, wherever it is in the stack. */
  openModal: <Type extends ModalType>(
    modalType: Type,
    ...properties: OpenerArguments<ModalBodyProps<Type>>
  ) => () => void;
  /** Closes the top dialog. The content of a dialog closes itself with its `closeModal` prop. */
  closeModal: () => void;
  closeAllModals: () => void;
}

export interface ModalState {
  isOpen: boolean;
  /** The page on which the last external page was opened in a dialog. Empty after any other dialog. */
  modalHasRoute: string;
}

const doNothing = () => undefined;

export const ModalActionsContext = createContext<ModalActions>({
  openModal: () => doNothing,
  closeModal: doNothing,
  closeAllModals: doNothing,
});
export const ModalStateContext = createContext<ModalState>({ isOpen: false, modalHasRoute: '' });

/** Functions to open and close dialogs. They are stable, so using them never causes a render. */
export const useModal = () => useContext(ModalActionsContext);

/** The open dialogs. Renders the caller whenever one opens or closes. */
export const useModalState = () => useContext(ModalStateContext);
