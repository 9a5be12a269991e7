const RUN_IN_THE_PAGE = ['javascript:', 'vbscript:', 'data:'];

/**
 * Whether an address that somebody else wrote can be opened: web pages, mails, calls and other apps can, scripts and
 * documents inside the address can't.
 */
export function isSafeAddress(address: string) {
  return URL.canParse(address, window.location.href)
    ? !RUN_IN_THE_PAGE.includes(new URL(address, window.location.href).protocol)
    : false;
}
