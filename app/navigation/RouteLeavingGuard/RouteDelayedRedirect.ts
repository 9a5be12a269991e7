import { usePrompt } from 'app/_helpers/router/leaveBlockers';

/** Delays leaving the page instead of asking. */
export const DELAY_MESSAGE = 'delay-redirect';

/** Notifies an embedded page shortly before it is left. */
export function RouteDelayedRedirect() {
  usePrompt(DELAY_MESSAGE);
  return null;
}
