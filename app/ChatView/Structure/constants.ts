/** The height of the chat's header, in pixels. */
export const HEADER_HEIGHT = 48;
