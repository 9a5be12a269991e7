/*
 * Whoever works in one tab is there for all of them, so each tab notes on the device when the member last did something
 * in it.
 */

const KEY = 'last_activity';

/** Noted no more often; the member may be moving the mouse. */
const PAUSE = 1000;

let lastNote = 0;

export function noteActivity() {
  if (Date.now() - lastNote < PAUSE) return;
  lastNote = Date.now();
  try {
    window.localStorage.setItem(KEY, String(lastNote));
  } catch {
    // Without storage each tab counts for itself.
  }
}

/** When the member last did something in another tab; 0 if they have been active here since. */
export function lastActivityElsewhere() {
  try {
    const latest = Number(window.localStorage.getItem(KEY));
    return latest === lastNote ? 0 : latest;
  } catch {
    return 0;
  }
}
