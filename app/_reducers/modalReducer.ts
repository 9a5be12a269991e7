import type { CSSProperties, ReactNode } from 'react';
import type { LegacyAction } from './actions';

/** What the two general dialogs show and do, and what outside scripts tell the others. */
export interface LegacyModalProps extends Partial<AppInvitation> {
  title?: ReactNode;
  body?: ReactNode;
  /** Of the block that holds the body; "GENERIC" only. */
  style?: CSSProperties;
  showButton?: boolean;
  buttonText?: ReactNode;
  /** The dialog closes as soon as it returns. */
  buttonFunc?: () => void;
  buttonDisabled?: boolean;
  /** Run when the dialog is closed in another way than with its button. */
  closeBehavior?: () => void;
  /** The chat that files go to. */
  roomId?: number;
}

/** Leads from a phone's browser to the phone app. */
export interface AppInvitation {
  appLogo: string;
  appName: string;
  /** The app's page in the store. */
  appstoreUrl: string;
  storeType: string;
  /** Opens the app where it is installed. */
  nativeLink: string;
}

/** The last three are for outside scripts. */
export type LegacyModalType = 'CONFIRM' | 'GENERIC' | 'ATTACH' | 'MEMBERS' | 'DOWNLOAD_NATIVE';

export interface ModalsState {
  modalType: LegacyModalType | null;
  modalProps: LegacyModalProps;
}

export type ModalsAction =
  { type: 'OPEN_MODAL'; modalType: LegacyModalType; modalProps?: LegacyModalProps } | { type: 'CLOSE_MODAL' };

const initialState: ModalsState = { modalType: null, modalProps: {} };

/** There is one dialog at a time: another one takes its place. */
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
