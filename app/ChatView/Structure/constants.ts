/** Of the bar at the top of a chat, in pixels. */
export const HEADER_HEIGHT = 48;
