/*
 * Builds one CSS rule per icon class from the icon's vector path and adds them all to the page in
 * a single style element, so old markup needs no icon font.
 */
import { faHeart } from '@fortawesome/free-regular-svg-icons/faHeart';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faReply } from '@fortawesome/free-solid-svg-icons/faReply';
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';

const ICONS = { 'fa-heart-o': faHeart, 'fa-reply': faReply, 'fa-rss': faRss };

/**
 * The markup is percent-encoded, since its own double quotes would end the `url("…")` string.
 */
function imageOf({ icon: [width, height, , , path] }: IconDefinition) {
  const image = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><path d="${path}"/></svg>`;
  return `url("data:image/svg+xml,${encodeURIComponent(image)}") center / contain no-repeat`;
}

/** Provides the icon classes of the older markup, in the size and color of the surrounding text. */
export function publishLegacyIcons() {
  // The icon is a mask over `currentColor`, because an image used as background wouldn't take on
  // the text color.
  const rules = Object.entries(ICONS).map(
    ([name, icon]) =>
      `.${name}::before { content: ''; display: inline-block; width: 1em; height: 1em; background: currentColor; mask: ${imageOf(icon)}; }`,
  );
  document.head.append(Object.assign(document.createElement('style'), { textContent: rules.join('\n') }));
}
