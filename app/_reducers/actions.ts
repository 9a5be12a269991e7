import type { LoginOutcome } from 'app/_actions/loginAuthActions';
import type { AppSettingsAction } from './appSettingsReducer';
import type { FormsAction } from './formBuilderReducer';
import type { ModalsAction } from './modalReducer';
import type { PlatformAction } from './platformReducer';
import type { RoomCreatorAction } from './roomCreatorReducer';
import type { UserSettingsAction } from './userSettingsReducer';

/** All that the app sends to the older screens' store; outside scripts send what `app/_actions` names besides. */
export type LegacyAction =
  | AppSettingsAction
  | FormsAction
  | LoginOutcome
  | ModalsAction
  | PlatformAction
  | RoomCreatorAction
  | UserSettingsAction
  /** Nobody is signed in yet in the phone's or the desktop's shell. */
  | { type: 'LOGIN_NATIVE_INITAL' }
  /** Another member is signed in from now on. */
  | { type: 'SESSION__CHANGED' };
