/** In a text that holds this tag, the author wrote a page of its own. */
export const HTML_CODE_TAG = '<htmlcode>';
