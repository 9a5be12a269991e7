/*
 * Keeps the state of the sign-in forms: the form that is shown, whether a request is pending, the
 * error text, and the results of signing in, resetting a password or looking up domains. Each
 * action type has one step in a table, and `tableReducer` picks the step. Most steps copy the old
 * state and change a few fields; the one shared by the two access status actions starts afresh.
 */
import {
  ACCESS_STATUS_ERROR,
  ACCESS_STATUS_SUCCESS,
  FIND_MY_APP,
  GET_SSO_LOGIN,
  JOIN_ERROR,
  LOGIN_ERROR,
  LOGIN_SUCCESS,
  RESET_PASSWORD_ERROR,
  RESET_PASSWORD_SUCCESS,
  SENDING_REQUEST,
  SHOW_ERROR,
  SWITCH_FORM,
} from 'app/_actions/loginAuthActions';
import { phrase } from 'app/_helpers/phrase';
import { tableReducer } from './tableReducer';

interface LoginState {
  logged_in?: boolean;
  isFetching?: boolean;
  show_error: boolean;
  /** "login", "native", "find", "domains" or a form that an action names. */
  currentForm: string;
  error?: null;
  joinErrorMsg?: string;
  domainList?: false;
  error_msg?: unknown;
  show_password_field?: boolean;
  reset_status?: unknown;
  domain_list?: object[] | false;
}

const initialState: LoginState = {
  logged_in: false,
  isFetching: false,
  show_error: false,
  currentForm: 'login',
  error: null,
  joinErrorMsg: '',
  domainList: false,
};

interface LoginFields {
  loggedIn: boolean;
  showPasswordField: boolean;
  showErrorMsg: boolean;
  errorMsg: unknown;
  currentForm: string | false | null;
  resetStatus: unknown;
  status: unknown;
  domainList: object[];
  msg: unknown;
  form: string;
  message: unknown;
}

/**
 * Builds the state from these three fields alone, so earlier values such as `logged_in`,
 * `isFetching` and `domain_list` are gone afterwards. `showErrorMsg` decides whether the message
 * counts as an error.
 */
const showAccess = (_: LoginState, { showErrorMsg, message }: LoginFields): LoginState => ({
  show_error: showErrorMsg,
  error_msg: message,
  currentForm: 'native',
});

const reducer = tableReducer<LoginState, LoginFields>(initialState, {
  LOGIN_NATIVE_INITAL: (state) => ({ ...state, currentForm: 'native' }),
  [SENDING_REQUEST]: (state) => ({ ...state, isFetching: true }),
  // A false, null or empty `currentForm` keeps the form that is shown. The old `error_msg` stays
  // in the state and is only hidden through `show_error`.
  [SWITCH_FORM]: (state, { currentForm }) => ({
    ...state,
    currentForm: currentForm || state.currentForm,
    isFetching: false,
    show_error: false,
  }),
  [LOGIN_SUCCESS]: (state, { loggedIn, showPasswordField }) => ({
    ...state,
    logged_in: loggedIn,
    show_password_field: showPasswordField,
    isFetching: false,
    show_error: false,
  }),
  // An empty or missing `errorMsg` falls back to a general phrase, so a shown error has a text.
  [LOGIN_ERROR]: (state, { loggedIn, showErrorMsg, errorMsg, currentForm }) => ({
    ...state,
    logged_in: loggedIn,
    show_error: showErrorMsg,
    isFetching: false,
    error_msg: errorMsg || phrase('enter_valid_username'),
    currentForm: currentForm || state.currentForm,
  }),
  [RESET_PASSWORD_SUCCESS]: (state, { resetStatus }) => ({
    ...state,
    reset_status: resetStatus,
    isFetching: false,
    show_error: false,
  }),
  // Unlike the success step, this one leaves `show_error` as it was.
  [RESET_PASSWORD_ERROR]: (state, { resetStatus }) => ({
    ...state,
    reset_status: resetStatus,
    isFetching: false,
  }),
  [JOIN_ERROR]: (state, { errorMsg }) => ({
    ...state,
    error_msg: errorMsg,
    show_error: true,
    currentForm: 'login',
    isFetching: false,
  }),
  // The error text is set in both cases, but `show_error` is true only if `status` is falsy. A
  // truthy `status` leads to "domains" with the list, a falsy one back to "find" with
  // `domain_list` false.
  [FIND_MY_APP]: (state, { status, domainList }) => ({
    ...state,
    domain_list: status ? domainList : false,
    error_msg: phrase('find_app_no_apps'),
    show_error: !status,
    isFetching: false,
    currentForm: status ? 'domains' : 'find',
  }),
  [SHOW_ERROR]: (state, { msg, form }) => ({
    ...state,
    error_msg: msg,
    show_error: true,
    isFetching: false,
    currentForm: form,
  }),
  // The message shows while `isFetching` is on; a later step such as SWITCH_FORM or LOGIN_ERROR
  // turns it off.
  [GET_SSO_LOGIN]: (state, { msg }) => ({ ...state, show_error: true, isFetching: true, error_msg: msg }),
  [ACCESS_STATUS_SUCCESS]: showAccess,
  [ACCESS_STATUS_ERROR]: showAccess,
});

/**
 * The legacy sign-in forms. Unlike the other slices, this one returns a new object for every action, even an unknown
 * one.
 */
const loginReducer: typeof reducer = (state, action) => ({ ...reducer(state, action) });
export default loginReducer;
