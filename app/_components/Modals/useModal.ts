import { createContext, type ReactNode, useContext } from 'react';
import type { ModalType } from './ModalType';
import type { ModalBodyProps } from './modalMap';

export enum ModalTransition {
  slide = 0,
  fade = 1,
}

/** How the frame around a dialog's body looks and closes. */
export interface FrameProps {
  title?: ReactNode;
  /** Only the body can close it. */
  permanent?: boolean;
  /** A surface over the whole window, without title and close icon. */
  fullScreen?: boolean;
  transition?: ModalTransition;
  secondary?: boolean;
  noPadding?: boolean;
  width?: string;
  hideCloseButton?: boolean;
}

/** A body that needs properties can't be opened without. */
type OpenerArguments<BodyProps> = object extends BodyProps
  ? [modalProps?: FrameProps, modalBodyProps?: BodyProps]
  : [modalProps: FrameProps, modalBodyProps: BodyProps];

export interface ModalActions {
  /** Opens a dialog on top of those that are open; the answer closes this one, wherever it then stands. */
  openModal: <Type extends ModalType>(
    modalType: Type,
    ...properties: OpenerArguments<ModalBodyProps<Type>>
  ) => () => void;
  /** Closes the top dialog, whichever it is; a body closes itself with the `closeModal` of its properties. */
  closeModal: () => void;
  closeAllModals: () => void;
}

export interface ModalState {
  isOpen: boolean;
  /** The page on which the latest framed page was opened as a dialog; empty after any other dialog. */
  modalHasRoute: string;
}

const doNothing = () => undefined;

export const ModalActionsContext = createContext<ModalActions>({
  openModal: () => doNothing,
  closeModal: doNothing,
  closeAllModals: doNothing,
});
export const ModalStateContext = createContext<ModalState>({ isOpen: false, modalHasRoute: '' });

/** Opens and closes dialogs. The actions stay the same, so using them never renders a component again. */
export const useModal = () => useContext(ModalActionsContext);

/** What is open; renders again with every dialog that opens or closes. */
export const useModalState = () => useContext(ModalStateContext);
