import type { NavigateOptions } from 'react-router';
import { appRouter } from './appRouter';
import { closeOverlays } from './leaveBlockers';

/** Navigates without `useNavigate`, which would render the caller again on every page change. */
export const goTo = (path: string, options?: NavigateOptions) =>
  void appRouter.current?.navigate(path, options);

/** Opens the page of a notification after closing any dialog or menu that would cover it. */
export const goToNotice = (path: string) => closeOverlays(() => goTo(path));
