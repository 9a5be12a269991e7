/** Whether a text is one whole address: a name, the at sign and a domain. */
export function isEmailAddress(text: string) {
  return /^[^\s@,;:<>"()]+@[^\s@,;:<>"().]+(\.[^\s@,;:<>"().]+)+$/.test(text);
}
