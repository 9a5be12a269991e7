import type { LoginOutcome } from 'app/_actions/loginAuthActions';
import type { AppSettingsAction } from './appSettingsReducer';
import type { FormsAction } from './formBuilderReducer';
import type { ModalsAction } from './modalReducer';
import type { PlatformAction } from './platformReducer';
import type { RoomCreatorAction } from './roomCreatorReducer';
import type { UserSettingsAction } from './userSettingsReducer';

/** All actions that the app dispatches to the legacy store. External scripts also dispatch those in `app/_actions`. */
export type LegacyAction =
  | AppSettingsAction
  | FormsAction
  | LoginOutcome
  | ModalsAction
  | PlatformAction
  | RoomCreatorAction
  | UserSettingsAction
  /** In the phone or desktop app, nobody is signed in yet. */
  | { type: 'LOGIN_NATIVE_INITAL' }
  /** Another member has signed in. */
  | { type: 'SESSION__CHANGED' };
