/** What shows in a text without a word in it; a table without cells doesn't. */
const CONTENT = 'img, td, th, hr, li, pre, iframe, video, audio, input, kept-code';

/** An empty text: the caret stands in a paragraph, so that what is dictated or composed there has one too. */
export const EMPTY_TEXT = '<p><br></p>';

export const isBlank = (text: Element) => !text.textContent.trim() && !text.querySelector(CONTENT);
