import { usePrompt } from 'app/_helpers/router/leavingPrompts';

/** Stands for a short delay in place of a question. */
export const DELAY_MESSAGE = 'delay-redirect';

/** Lets an embedded page hear that it will be left, shortly before it is. */
export function RouteDelayedRedirect() {
  usePrompt(DELAY_MESSAGE);
  return null;
}
