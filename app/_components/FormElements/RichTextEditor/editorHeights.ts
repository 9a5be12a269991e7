const SINGLE_LINE_INPUT_MAX_HEIGHT = 40;
const DEFAULT_MAX_HEIGHT = 250;
const DEFAULT_MOBILE_MAX_HEIGHT = 200;
const DEFAULT_MIN_HEIGHT = 138;

export const TOOLBAR_HEIGHT = 45;

interface HeightOptions {
  isExpanded: boolean;
  isMobileDevice: boolean;
}

/** The minimum height of the text, in pixels. */
export function getMinHeight({
  isExpanded,
  isMobileDevice,
  hasDefaultMinHeight,
}: HeightOptions & { hasDefaultMinHeight: boolean }) {
  if (isExpanded) return isMobileDevice ? DEFAULT_MOBILE_MAX_HEIGHT : DEFAULT_MAX_HEIGHT;
  return hasDefaultMinHeight ? DEFAULT_MIN_HEIGHT : SINGLE_LINE_INPUT_MAX_HEIGHT;
}

/**
 * The height at which the text starts to scroll. The extra pixel avoids a scroll bar for a text of exactly that
 * height.
 */
export function getMaxHeight({
  isExpanded,
  isMobileDevice,
  hasMaxHeight,
}: HeightOptions & { hasMaxHeight: boolean }) {
  if (!hasMaxHeight) return window.innerHeight / 2;
  if (!isMobileDevice) return DEFAULT_MAX_HEIGHT + 1;
  return (isExpanded ? DEFAULT_MOBILE_MAX_HEIGHT : SINGLE_LINE_INPUT_MAX_HEIGHT) + 1;
}
