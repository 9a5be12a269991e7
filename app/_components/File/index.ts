export { InlineFile } from './InlineFile';
