export { Policy, Policy as default } from './Policy';
