import type { NavigateOptions } from 'react-router';
import { appRouter } from './appRouter';

/** Opens an address from the frame's own buttons; the router's hook would draw them anew with every page that opens. */
export const goTo = (address: string, options?: NavigateOptions) =>
  void appRouter.current?.navigate(address, options);
