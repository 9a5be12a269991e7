export { ButtonNode } from './ButtonNode';
export { CategoryNode } from './CategoryNode';
export { LinkNode } from './LinkNode';
