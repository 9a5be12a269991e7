/** What fills a text without a word in it. */
const CONTENT = 'img, table, hr, li, pre, iframe, video, audio, input, kept-code';

/** An empty text holds a paragraph for the caret. */
export const isBlank = (text: Element) => !text.textContent.trim() && !text.querySelector(CONTENT);
