/** The paths of the sign-in forms. */
export const loginRoutes = {
  login: '/login',
  sendResetPasswordRequest: '/send_reset_password_request',
  newPassword: '/new_password',
  main: '/main',
  about: '/about',
  join: '/join',
  access: '/access',
  find: '/find',
  claim: '/claim',
} as const;

export type LoginRoute = (typeof loginRoutes)[keyof typeof loginRoutes];

export const loginRoutesValues = Object.values(loginRoutes);

/**
 * Compares whole strings, so "/login" matches, while "/login/" or "/login?a=1" does not. A true
 * result also narrows the argument to `LoginRoute` for the type checker.
 */
export function isLoginRoute(path: string): path is LoginRoute {
  return loginRoutesValues.some((route) => route === path);
}
