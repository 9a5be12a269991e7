import type { CSSProperties, ReactNode } from 'react';
import type { LegacyAction } from './actions';

/** The properties of the two general dialogs, and those that external scripts pass to the others. */
export interface LegacyModalProps extends Partial<AppInvitation> {
  title?: ReactNode;
  body?: ReactNode;
  /** Style of the dialog's content; "GENERIC" only. */
  style?: CSSProperties;
  showButton?: boolean;
  buttonText?: ReactNode;
  /** Called by the button; the dialog then closes. */
  buttonFunc?: () => void;
  buttonDisabled?: boolean;
  /** Called when the dialog is closed without its button. */
  closeBehavior?: () => void;
  /** The chat that receives the files. */
  roomId?: number;
}

/** Invites visitors in a phone's browser to the phone app. */
export interface AppInvitation {
  appLogo: string;
  appName: string;
  /** The app's page in the app store. */
  appstoreUrl: string;
  storeType: string;
  /** Opens the installed app. */
  nativeLink: string;
}

/** Only external scripts open the last three. */
export type LegacyModalType = 'CONFIRM' | 'GENERIC' | 'ATTACH' | 'MEMBERS' | 'DOWNLOAD_NATIVE';

export interface ModalsState {
  modalType: LegacyModalType | null;
  modalProps: LegacyModalProps;
}

export type ModalsAction =
  { type: 'OPEN_MODAL'; modalType: LegacyModalType; modalProps?: LegacyModalProps } | { type: 'CLOSE_MODAL' };

const initialState: ModalsState = { modalType: null, modalProps: {} };

/** Only one dialog can be open. Opening another replaces it. */
export function modalReducer(state = initialState, action: LegacyAction): ModalsState {
  switch (action.type) {
    case 'OPEN_MODAL':
      return { modalType: action.modalType, modalProps: action.modalProps ?? {} };
    case 'CLOSE_MODAL':
      return initialState;
    default:
      return state;
  }
}
