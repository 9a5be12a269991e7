import { usePrompt } from 'app/_helpers/router/leaveBlockers';

const DEFAULT_MESSAGE = 'Are you sure you want to leave this route unsaved?';

/** Asks before a page with unsaved content is left. */
export function RouteLeavingGuard({
  when = true,
  message = DEFAULT_MESSAGE,
  onLeave,
}: {
  when?: boolean;
  message?: string;
  /** Called when the member confirms that the content may be discarded. */
  onLeave?: () => void;
}) {
  usePrompt(message, when, onLeave);
  return null;
}
