/** Marks a text that is a complete page. */
export const HTML_CODE_TAG = '<htmlcode>';
