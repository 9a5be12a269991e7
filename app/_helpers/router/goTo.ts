import type { NavigateOptions } from 'react-router';
import { appRouter } from './appRouter';
import { closeAllOver } from './leavingPrompts';

/** Opens an address from the frame's own buttons; the router's hook would draw them anew with every page that opens. */
export const goTo = (address: string, options?: NavigateOptions) =>
  void appRouter.current?.navigate(address, options);

/** Opens what a notice is about, which must not happen out of sight, beneath a dialog or a menu. */
export const goToNotice = (address: string) => closeAllOver(() => goTo(address));
