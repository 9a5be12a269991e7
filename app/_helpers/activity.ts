/*
 * Activity in one tab keeps the member signed in in all tabs, so each tab stores the time of the last activity on the
 * device.
 */

const KEY = 'last_activity';

/** Minimum time between two writes, since mouse moves are frequent. */
const PAUSE = 1000;

let lastNote = 0;

export function noteActivity() {
  if (Date.now() - lastNote < PAUSE) return;
  lastNote = Date.now();
  try {
    window.localStorage.setItem(KEY, String(lastNote));
  } catch {
    // Without storage, each tab only knows its own activity.
  }
}

/** When the member was last active in another tab, or 0 if this tab was active since. */
export function lastActivityElsewhere() {
  try {
    const latest = Number(window.localStorage.getItem(KEY));
    return latest === lastNote ? 0 : latest;
  } catch {
    return 0;
  }
}
