import { Element } from 'html-react-parser';

const BLOCKS = new Set(
  `address article aside blockquote caption col colgroup dd details dialog div dl dt fieldset figcaption figure footer
  h1 h2 h3 h4 h5 h6 header hr li main nav ol p pre section summary table tbody td tfoot th thead tr ul`.split(
    /\s+/,
  ),
);

/** Whether the node is a block element. The text as a whole counts as one. */
export function isBlock(node: unknown) {
  return !(node instanceof Element) || BLOCKS.has(node.name);
}
