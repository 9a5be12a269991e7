export { InternalLink } from './InternalLink';
export { Link } from './Link';
export { linkTypeMap } from './linkTypeMap';
