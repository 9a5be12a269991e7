/*
 * Supplies a settings response in the server's format for when no main domain is known.
 * `fetchSettings` uses it in place of a request and then treats both alike, so the rest of the app
 * needs no special case. The package id of the native shell picks the branding, while the phrases
 * are the same for all packages.
 */
import { CONFIG } from 'app/config';
import type { AppSettings } from 'app/types/appSettings';
import type { SettingsResponse } from './loadedSettings';

/*
 * Phone apps that serve many tenants start without a server. These settings and phrases are just enough to find the
 * member's app.
 */

const GENERIC_APP = 'com.taluvren.all';

/**
 * Keyed by package id. GENERIC_APP must stay one of the keys, since it is the fallback when there
 * is no native shell.
 */
const defaultAppSettingsPerGenericApplication: Record<string, AppSettings> = {
  'com.taluvren.all': {
    theme_color_a: '#268FCE',
    app_logo: `${CONFIG.pluginServerUrl}/images/taluvren-welcome.png`,
    app_name: 'Taluvren',
    hide_password_field: 1,
    password_reset_override: '',
  },
  'com.morvane.mvall': {
    theme_color_a: '#970814',
    app_logo: `${CONFIG.pluginServerUrl}/images/morvane-os.png`,
    app_name: 'Morvane OS',
    hide_password_field: 1,
    password_reset_override: '',
    about_us: `<p><b>Morvane OS</b></p>
<p>One place for everything your people need to know and do.</p>
<p><b>What you find inside</b></p>
<ul><li>News and conversations from every room</li><li>Training, policies and tasks</li><li>Chat with colleagues</li></ul>`,
  },
};

/**
 * `fetchSettings` lays these over the generated English phrases, so a text here wins over a
 * generated one with the same id. If the generated phrases fail to load, these are all there is.
 * The blurb is HTML, whereas the angle brackets in `back_arrows` and `return_to_login` are meant
 * literally.
 */
const defaultLanguageMap: Record<string, string> = {
  submit: 'Submit',
  log_in: 'Log In',
  login_no_access: "Can't access your account?",
  login_msg_email_or_usr: 'Email or Username',
  back_arrows: '<< Back',
  email: 'Email',
  login_password: 'Password',
  login_confirm_password: 'Confirm your password',
  login_send_pw_reset: 'Send Password Reset',
  agree_terms: 'I agree to the ',
  join_now: 'Join Now',
  name: 'Name',
  how_can_we_help: 'How can we help?',
  about_us: 'About Us',
  get_access: 'Get Access',
  return_to_login: '<< Return',
  enter_valid_username: 'Please enter a valid username/email and password',
  find_my_app: 'Find My App',
  contact_you_shortly: 'Thank you! We will be in contact shortly.',
  find_app_no_apps: `Sorry, we could not find your app. Please try again or contact ${CONFIG.supportEmail}`,
  about_us_blurb:
    '<p>Taluvren brings the news, the conversations and the daily work of an organization into one app. We would love to hear from you: <a href="tel:+15550100">+1 555 0100</a>.</p>',
  offline_message: 'Sorry an internet connection is required to use this application.',
  enter_password: 'Please enter a password to login.',
  login_error_remote_password_reset:
    'We are unable to reset your password. Your account is managed by IT, please contact IT for assistance.',
  enter_email_reset: "Please enter your email address and we'll email you details to reset your password.",
  waiting: 'Waiting...',
  find_app_list_label: 'Select your main Taluvren URL',
  find_app_empty_list: 'No apps found for this user or email',
  login_header: 'Corvel Staff',
  employee_id_or_email: 'Employee ID or email',
  login_as_guest: 'Login as Guest',
  join: 'Join',
};

/**
 * Has no `user_settings`, so the result never counts as the version for signed-in members.
 */
export function getDefaultSettings(): { data: SettingsResponse } {
  // In a browser `hybridShell` is undefined and the generic app is used. A package id that isn't
  // in the table gives undefined app settings, which `toLoadedSettings` turns into an empty
  // object.
  const packageId = window.hybridShell?.buildInfo?.packageId ?? GENERIC_APP;
  return {
    data: {
      app_settings: defaultAppSettingsPerGenericApplication[packageId],
      language_map: defaultLanguageMap,
    },
  };
}
