export { localState } from './localState';
export { resolvers } from './resolvers';
