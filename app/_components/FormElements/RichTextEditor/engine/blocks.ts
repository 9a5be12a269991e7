/** What stands on lines of its own and can hold words. */
export const BLOCKS = 'p, h1, h2, h3, h4, h5, h6, li, blockquote, pre, td, th, div';
