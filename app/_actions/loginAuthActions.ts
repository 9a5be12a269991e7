/**
 * Action types for signing in, with creators for the two outcomes that carry data; `type` tells
 * the members of `LoginOutcome` apart.
 */
export const LOGIN_SUCCESS = 'LOGIN_SUCCESS';
export const LOGIN_ERROR = 'LOGIN_ERROR';
export const RESET_PASSWORD_SUCCESS = 'RESET_PASSWORD_SUCCESS';
export const RESET_PASSWORD_ERROR = 'RESET_PASSWORD_ERROR';
export const SENDING_REQUEST = 'SENDING_REQUEST';
export const SWITCH_FORM = 'SWITCH_FORM';
export const JOIN_ERROR = 'JOIN_ERROR';
export const FIND_MY_APP = 'FIND_MY_APP';
export const ACCESS_STATUS_SUCCESS = 'ACCESS_STATUS_SUCCESS';
export const ACCESS_STATUS_ERROR = 'ACCESS_STATUS_ERROR';
export const SHOW_ERROR = 'SHOW_ERROR';
export const GET_SSO_LOGIN = 'GET_SSO_LOGIN';

/**
 * Without `as const`, `type` would widen to string and no longer narrow the union.
 */
export const checkLoginCredentialsSuccess = (loggedIn: boolean) =>
  ({ type: LOGIN_SUCCESS, loggedIn, showPasswordField: true }) as const;

/**
 * `showErrorMsg` follows from the message: 'Wrong code' gives true, while null, false or an empty
 * string gives false.
 */
export const checkLoginCredentialsError = (
  loggedIn: boolean,
  errorMsg: string | null | false = false,
  currentForm: string | null | false = false,
) => ({ type: LOGIN_ERROR, showErrorMsg: Boolean(errorMsg), errorMsg, currentForm, loggedIn }) as const;

/** The result of a single sign-on outside the app. */
export type LoginOutcome = ReturnType<
  typeof checkLoginCredentialsSuccess | typeof checkLoginCredentialsError
>;
