/** Whether the whole text is one email address with a complete domain. */
export function isEmailAddress(text: string) {
  return /^[^\s@,;:<>"()]+@[^\s@,;:<>"().]+(\.[^\s@,;:<>"().]+)+$/.test(text);
}
