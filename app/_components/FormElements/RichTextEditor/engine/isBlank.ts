/** Elements that are visible without text. A table without cells isn't. */
const CONTENT = 'img, td, th, hr, li, pre, iframe, video, audio, input, kept-code';

/** An empty text has a paragraph for the caret, so that dictated or composed text gets one, too. */
export const EMPTY_TEXT = '<p><br></p>';

export const isBlank = (text: Element) => !text.textContent.trim() && !text.querySelector(CONTENT);
